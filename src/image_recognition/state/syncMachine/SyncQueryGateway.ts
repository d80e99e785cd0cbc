import type { NewSurvey } from '@/image_recognition/state/records/getNewSurvey';

export interface SyncQueryGateway {
  /** Answers the new survey's key. */
  createSurvey(survey: NewSurvey): Promise<string>;
}
