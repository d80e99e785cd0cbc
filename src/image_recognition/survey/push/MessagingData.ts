import type { SurveyUpdate } from '@/image_recognition/survey/push/validateIRUpdateSurveyData';

export const MessagingDataType = {
  IR_MODULE_QUERY: 'IR_MODULE_QUERY',
  IR_MODULE_SYNC_SURVEY: 'IR_MODULE_SYNC_SURVEY',
  IR_UPDATE_SURVEY: 'IR_UPDATE_SURVEY',
} as const;

/** What a push message asks for. A message of an unknown type has no other known fields. */
export interface MessagingData {
  type?: string;
}

export interface QueryData extends MessagingData {
  /** The query's name. */
  title?: string;
  /** A record type of the local store. */
  collection?: string;
  /** A filter in the local store's own language. */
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
