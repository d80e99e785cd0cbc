import type { SurveyUpdate } from '@/image_recognition/survey/push/validateIRUpdateSurveyData';

export const MessagingDataType = {
  IR_MODULE_QUERY: 'IR_MODULE_QUERY',
  IR_MODULE_SYNC_SURVEY: 'IR_MODULE_SYNC_SURVEY',
  IR_UPDATE_SURVEY: 'IR_UPDATE_SURVEY',
} as const;

/** What a push message asks for; of an unknown type nothing else is known. */
export interface MessagingData {
  type?: string;
}

export interface QueryData extends MessagingData {
  /** The query's name. */
  title?: string;
  /** A record type of the local store. */
  collection?: string;
  /** In the local store's filter language. */
  filter?: string;
}

export interface ForceSyncData extends MessagingData {
  title?: string;
  surveyPk?: string;
}

export interface UpdateSurveyData extends MessagingData {
  id: string;
  updateFields: SurveyUpdate;
}
