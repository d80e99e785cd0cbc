import {
  MessagingDataType,
  type ForceSyncData,
  type MessagingData,
  type QueryData,
  type UpdateSurveyData,
} from '@/image_recognition/survey/push/MessagingData';
import { validateIRUpdateSurveyData } from '@/image_recognition/survey/push/validateIRUpdateSurveyData';

/** The data part of a push message: texts only. */
export type PushData = Partial<Record<string, string>>;

export function mapRemoteMessageToMessagingData(
  message: PushData = {},
): MessagingData | QueryData | ForceSyncData | UpdateSurveyData {
  const { type, title } = message;
  switch (type) {
    case MessagingDataType.IR_MODULE_QUERY:
      return { type, title, collection: message.collection, filter: message.filter };
    case MessagingDataType.IR_MODULE_SYNC_SURVEY:
      return { type, title, surveyPk: message.surveyPk };
    case MessagingDataType.IR_UPDATE_SURVEY:
      return mapIRUpdateSurveyMessagingData(message);
    default:
      return { type };
  }
}

export function mapIRUpdateSurveyMessagingData(message: PushData): UpdateSurveyData {
  const { surveyId, updateFields } = validateIRUpdateSurveyData(message);
  return { type: MessagingDataType.IR_UPDATE_SURVEY, id: surveyId, updateFields };
}
