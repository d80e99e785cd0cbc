import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { StartSyncOrigin } from '@/image_recognition/state/enums/session';
import { auditMessaging } from '@/image_recognition/survey/push/auditMessaging';
import type { ForceSyncData } from '@/image_recognition/survey/push/MessagingData';
import { startSurveysSync } from '@/image_recognition/survey/sync/startSurveysSync';

/** Sends all stored surveys now, even if the message names one of them. */
export async function executeForceSyncSurvey(data: ForceSyncData): Promise<void> {
  auditMessaging(`Executing force sync survey with: ${stringifyForLog(data)}`);
  await startSurveysSync(StartSyncOrigin.MESSAGING_FORCE_SYNC);
}
