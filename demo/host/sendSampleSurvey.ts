import type { SurveyRecord } from '@/database/schemas/imageRecognition';
import { storeCurrentSurveyPk } from '@/image_recognition/state/capture/sessionSetters';
import type { ResultLevel } from '@/image_recognition/state/enums/results';
import { getNewSurvey } from '@/image_recognition/state/records/getNewSurvey';
import type { IRParams } from '@/image_recognition/state/records/IRParams';
import { SurveyPk } from '@/image_recognition/state/records/SurveyPk';
import { useSurveyStore } from '@/image_recognition/state/stores/useSurveyStore';
import { processSurveyAndMarkAsSent } from '@/image_recognition/survey/finish/process/processSurveyAndMarkAsSent';
import { saveSurvey } from '@/image_recognition/survey/finish/saveSurvey';
import { createSurveyDocument } from '@/image_recognition/survey/graphql/documents/createSurveyDocument';
import { requestPreProcessDocument } from '@/image_recognition/survey/graphql/documents/requestPreProcessDocument';
import { mutate } from '@/image_recognition/survey/graphql/mutate';
import {
  createSurveyId,
  mountApplicationId,
} from '@/image_recognition/survey/repository/surveyIds';
import { photographShelf } from './photographShelf';

/** Sends a new survey with two drawn photos and stores it as one that waits for its result. */
export async function sendSampleSurvey(
  params: IRParams,
  resultLevel: ResultLevel,
): Promise<SurveyRecord> {
  const surveyUid = String(Date.now());
  const created = await mutate({
    document: createSurveyDocument,
    variables: getNewSurvey(params, surveyUid),
  });
  const surveyPk = created.data!.createSurvey!;
  storeCurrentSurveyPk(surveyPk);
  const applicationId = mountApplicationId(params.surveyId, params.id_field, params.groupId);
  const survey = await saveSurvey({
    id: createSurveyId(),
    applicationId,
    surveyUid,
    surveyPk: SurveyPk.fromValue(surveyPk),
    params,
    resultLevel,
    createdAt: new Date(),
    modules: [await sendModule(params, surveyPk)],
  });
  useSurveyStore.getState().setCurrentPersistedSurvey(survey!);
  useSurveyStore.getState().setApplicationId(applicationId);
  await processSurveyAndMarkAsSent(survey!);
  return survey!;
}

async function sendModule({ groupId, groupTypeText }: IRParams, surveyPk: string) {
  const { data } = await mutate({
    document: requestPreProcessDocument,
    variables: { surveyPk, itemId: groupId, itemType: groupTypeText, images: 2 },
  });
  const { jobPk, imagesUrl } = data!.requestPreProcess!;
  for (const [index, address] of imagesUrl!.entries()) {
    await fetch(address, { method: 'PUT', body: await photographShelf(index) });
  }
  return {
    id: 'module',
    index: 1,
    displayIndex: 1,
    jobPk: jobPk!,
    displayType: 'SHELF',
    photos: [],
    sentAt: null,
    tags: [],
  };
}
