import { graphql, type ExecutionResult } from 'graphql';
import { randomUUID } from 'node:crypto';
import type { CreateSurveyVariables } from '@/image_recognition/survey/graphql/documents/createSurveyDocument';
import type { EditSurveyVariables } from '@/image_recognition/survey/graphql/documents/editSurveyDocument';
import type { SurveyChange } from '@/image_recognition/survey/graphql/documents/onSurveyChangesDocument';
import type { ProcessSurveyVariables } from '@/image_recognition/survey/graphql/documents/processSurveyDocument';
import type { RequestPreProcessVariables } from '@/image_recognition/survey/graphql/documents/requestPreProcessDocument';
import type { SurveyItem } from '@/image_recognition/survey/graphql/documents/SurveyItem';
import type { SurveyProcessResult } from '@/image_recognition/survey/graphql/documents/SurveyProcessResult';
import { recognitionConfigs } from '../../data/recognitionConfigs';
import { recognizedProducts } from '../../data/recognizedProducts';
import { meetTrouble, type Trouble } from './meetTrouble';
import { PhotoStore, refuse, type PhotoAnswer } from './PhotoStore';
import { recognitionSchema } from './recognitionSchema';

interface Job extends SurveyItem {
  jobPk: string;
  /** The addresses to which the job's photos are uploaded. */
  photos: string[];
  /** A `JobStatus`. "PROCESSING" means that the photos are accepted. */
  status: 'NEW' | 'PROCESSING' | 'AUTO_IGNORED';
  problems: string[];
}

interface GraphQLRequest {
  query: string;
  variables: Record<string, unknown>;
  operationName: string;
}

/** The recognition service with its photo store, without any transport. Keeps all it receives. */
export class RecognitionService {
  /** Every operation that reached the service, oldest first; a stored photo is a "putPhoto". */
  readonly calls: { operation: string; variables: Record<string, unknown> }[] = [];
  /** The surveys that were processed, each once. */
  readonly processed: ProcessSurveyVariables[] = [];
  readonly edits: EditSurveyVariables[] = [];
  readonly photoStore = new PhotoStore((address) => this.handleStoredPhoto(address));

  /** Gives the trouble that a request meets, by the name of its operation or "putPhoto". */
  getTrouble: (operation: string) => Trouble | undefined = () => undefined;
  /** The `ValidationProblems` that later photos get; empty when they are accepted. */
  problems: string[] = [];
  /** Whether photos wait until `judge` is called. */
  isJudgedByHand = false;
  expectedShelfCount = 2;
  /** The products that the service finds on the photos of every survey. */
  products: SurveyProcessResult['products'] = recognizedProducts;
  /** How long the service takes for a module's or a survey's photos. */
  analysisMs = 1_000;

  private readonly surveyKeys = new Set<string>();
  private readonly jobs = new Map<string, Job>();
  private readonly results = new Map<string, SurveyProcessResult>();
  private readonly listeners = new Set<(change: SurveyChange) => void>();

  /** Answers a request. `origin` is the photo store's address. */
  answer(
    { query, variables, operationName }: GraphQLRequest,
    origin: string,
  ): Promise<ExecutionResult> {
    return meetTrouble<ExecutionResult>(
      this.getTrouble(operationName),
      () => {
        this.calls.push({ operation: operationName, variables });
        return graphql({
          schema: recognitionSchema,
          source: query,
          variableValues: variables,
          operationName,
          rootValue: this.operations,
          contextValue: origin,
        });
      },
      () => ({
        data: null,
        errors: [{ message: 'The stand-in service was told to fail' }] as never,
      }),
    );
  }

  putPhoto(address: string, photo: Uint8Array): Promise<PhotoAnswer> {
    return meetTrouble(
      this.getTrouble('putPhoto'),
      () => this.photoStore.put(address, photo),
      () => refuse(503, 'SlowDown', 'Please reduce your request rate'),
    );
  }

  accepts(apiKey: unknown): boolean {
    return apiKey === recognitionConfigs.apiKey;
  }

  /** Accepts a module's photos, or rejects them when there are problems. */
  judge(jobPk: string, problems = this.problems): void {
    const job = this.getJob(jobPk);
    job.problems = problems;
    job.status = problems.length > 0 ? 'AUTO_IGNORED' : 'PROCESSING';
    this.publish({ ...toItem(job), eventType: 'PRE_PROCESS_RESULT', preProcessResult: job });
  }

  /** Lets the service judge by itself again, beginning with the waiting modules. */
  judgeWaiting(): void {
    this.isJudgedByHand = false;
    const waiting = this.getCompleteJobs().filter(({ status }) => status === 'NEW');
    waiting.forEach(({ jobPk }) => this.judge(jobPk));
  }

  /** The jobs whose photos have all arrived, oldest first. */
  getCompleteJobs(): Pick<Job, 'jobPk' | 'surveyPk' | 'photos' | 'status' | 'problems'>[] {
    return [...this.jobs.values()]
      .filter((job) => this.hasAllPhotos(job))
      .map(({ jobPk, surveyPk, photos, status, problems }) => ({
        jobPk,
        surveyPk,
        photos,
        status,
        problems,
      }));
  }

  /** The photos of a job, in the order of its addresses. */
  getPhotos(jobPk: string): (Uint8Array | undefined)[] {
    return this.getJob(jobPk).photos.map((address) => this.photoStore.photos.get(address));
  }

  /** Calls back at every change of the survey item until the returned function is called. */
  listen(item: SurveyItem, callback: (change: SurveyChange) => void): () => void {
    const listener = (change: SurveyChange) => {
      if (getItemKey(change) === getItemKey(item)) callback(change);
    };
    this.listeners.add(listener);
    return () => this.listeners.delete(listener);
  }

  private readonly operations = {
    createSurvey: ({ tenant, surveyUid }: CreateSurveyVariables) => {
      const surveyPk = `${tenant}-${surveyUid}`;
      this.surveyKeys.add(surveyPk);
      return surveyPk;
    },

    requestPreProcess: (
      { images, surveyPk, itemId, itemType }: RequestPreProcessVariables,
      origin: string,
    ) => {
      if (!this.surveyKeys.has(surveyPk)) throw new Error(`No survey has the key ${surveyPk}`);
      if (this.isProcessed({ surveyPk, itemId, itemType })) {
        return { status: 'SURVEY_ITEM_FINISHED' };
      }
      const jobPk = randomUUID();
      const photos = Array.from(
        { length: images },
        (_, index) => `${origin}/photos/${jobPk}/${index + 1}.jpg`,
      );
      const job: Job = { jobPk, surveyPk, itemId, itemType, photos, status: 'NEW', problems: [] };
      this.jobs.set(jobPk, job);
      return { jobPk, status: job.status, imagesUrl: this.signAll(job) };
    },

    requestPreProcessLinks: ({ jobPk }: { jobPk: string }) => {
      const job = this.getJob(jobPk);
      if (this.hasAllPhotos(job)) return { status: 'CHECK_JOB' };
      return { status: job.status, imagesUrl: this.signAll(job) };
    },

    getPreProcessResult: ({ jobPk }: { jobPk: string }) => this.getJob(jobPk),

    processSurvey: (survey: ProcessSurveyVariables) => {
      if (this.isProcessed(survey)) return { status: 'CHECK_SURVEY' };
      const jobs = survey.jobSequence.map(({ jobPk }) => this.getJob(jobPk));
      if (!jobs.every((job) => this.hasAllPhotos(job))) return { status: 'MISSING_PHOTOS' };
      this.processed.push(survey);
      setTimeout(() => this.finish(survey, jobs), this.analysisMs);
      return { status: 'OK' };
    },

    getSurveyProcessResult: (item: SurveyItem) => this.results.get(getItemKey(item)),

    editSurvey: (edit: EditSurveyVariables) => {
      this.edits.push(edit);
      return { status: 'OK' };
    },

    getExpectedShelfCount: () => this.expectedShelfCount,
  };

  private getJob(jobPk: string): Job {
    const job = this.jobs.get(jobPk);
    if (!job) throw new Error(`No job has the key ${jobPk}`);
    return job;
  }

  private isProcessed(item: SurveyItem): boolean {
    return this.processed.some((survey) => getItemKey(survey) === getItemKey(item));
  }

  private hasAllPhotos({ photos }: Job): boolean {
    return photos.every((address) => this.photoStore.photos.has(address));
  }

  private signAll({ photos }: Job): string[] {
    return photos.map((address) => this.photoStore.sign(address));
  }

  private handleStoredPhoto(address: string): void {
    const job = [...this.jobs.values()].find(({ photos }) => photos.includes(address))!;
    this.calls.push({
      operation: 'putPhoto',
      variables: { jobPk: job.jobPk, photo: job.photos.indexOf(address) + 1 },
    });
    if (this.isJudgedByHand || !this.hasAllPhotos(job)) return;
    setTimeout(() => this.judge(job.jobPk), this.analysisMs);
  }

  private finish(survey: SurveyItem, jobs: Job[]): void {
    const surveyProcessResult: SurveyProcessResult = {
      totalProducts: recognizedProducts.length,
      images: jobs.flatMap(({ photos }) => photos),
      products: this.products,
      config: { mix: true, canEditMix: true, optionalMix: true },
    };
    this.results.set(getItemKey(survey), surveyProcessResult);
    this.publish({ ...toItem(survey), eventType: 'SURVEY_PROCESS_RESULT', surveyProcessResult });
  }

  private publish(change: SurveyChange): void {
    this.listeners.forEach((listener) => listener(change));
  }
}

const toItem = ({ surveyPk, itemId, itemType }: SurveyItem): SurveyItem => ({
  surveyPk,
  itemId,
  itemType,
});

const getItemKey = (item: SurveyItem) => JSON.stringify(Object.values(toItem(item)));
