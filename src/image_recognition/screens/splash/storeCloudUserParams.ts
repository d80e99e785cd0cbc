import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import type { IRParams } from '@/image_recognition/state/records/IRParams';
import { getUserParams } from '@/image_recognition/survey/cloud/getUserParams';
import { deleteAndCreateUserParams } from '@/image_recognition/survey/repository/userParamsRepository';

/** Copies the promoter's parameters from the cloud to the phone, for the next session. */
export async function storeCloudUserParams({ tenant, userName }: IRParams): Promise<void> {
  const params = await getUserParams(tenant, userName);
  auditLog(LoggerModules.IR_SPLASH_SCREEN)(`UserParams: ${stringifyForLog(params)}`);
  if (params) await deleteAndCreateUserParams(params);
}
