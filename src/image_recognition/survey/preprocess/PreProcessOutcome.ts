import type { SyncSurveyErrors } from '@/image_recognition/survey/preprocess/SyncSurveyErrors';

export interface SendModuleError {
  kind: 'SendModule.Error';
  type: SyncSurveyErrors;
}

/** What came of asking for a module's job and the upload addresses of its photos. */
export type PreProcessOutcome =
  | {
      kind: 'PreProcessResult.Success';
      data: { jobPk: string; urls: string[]; hasAlreadySent: false };
    }
  /** The service needs no more photos of the survey's item. */
  | { kind: 'PreProcessResult.SurveyAlreadySent' }
  /** The service has all photos of the module. */
  | { kind: 'PreProcessResult.SurveyModuleAlreadySent' }
  | SendModuleError;
