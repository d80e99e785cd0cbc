import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { auditMessaging } from '@/image_recognition/survey/push/auditMessaging';
import { executeForceSyncSurvey } from '@/image_recognition/survey/push/executeForceSyncSurvey';
import { executeQueryData } from '@/image_recognition/survey/push/executeQueryData';
import { executeUpdateSurvey } from '@/image_recognition/survey/push/executeUpdateSurvey';
import {
  MessagingDataType,
  type ForceSyncData,
  type MessagingData,
  type QueryData,
  type UpdateSurveyData,
} from '@/image_recognition/survey/push/MessagingData';

interface Message {
  type?: string;
  data: MessagingData;
}

/** Does what a push message asks for. Never throws; the promise ends when the work is done. */
export async function executeMessaging(message: Message): Promise<void> {
  auditMessaging(`Executing messaging service with: ${stringifyForLog(message)}`);
  try {
    await execute(message);
  } catch (error) {
    auditMessaging.error(`Error processing message: ${stringifyForLog(error)}`);
  }
}

async function execute({ type, data }: Message): Promise<void> {
  switch (type) {
    case MessagingDataType.IR_MODULE_QUERY:
      return executeQueryData(data as QueryData);
    case MessagingDataType.IR_MODULE_SYNC_SURVEY:
      return executeForceSyncSurvey(data as ForceSyncData);
    case MessagingDataType.IR_UPDATE_SURVEY:
      return executeUpdateSurvey(data as UpdateSurveyData);
    default:
      auditMessaging(
        type
          ? `Unhandled messaging type: ${type}`
          : '[ERROR] - Error on executeMessaging - No type provided',
      );
  }
}
