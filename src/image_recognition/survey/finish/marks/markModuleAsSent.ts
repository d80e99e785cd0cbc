import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { SessionContext } from '@/image_recognition/state/enums/session';
import * as repository from '@/image_recognition/survey/repository/moduleWrites';
import { UpdateModuleResult } from '@/image_recognition/survey/repository/UpdateModuleResult';
import { now } from '@/services/dates/now';

/** Notes that the service has all photos of the module; a failure only gets an audit line. */
export async function markModuleAsSent(
  module: { surveyId: string; moduleId: string },
  surveyPk: string | null,
  traceContext: SessionContext = SessionContext.FOREGROUND,
): Promise<void> {
  const sentAt = now().toISOString();
  const result = await repository.markModuleAsSent(module, sentAt, traceContext);
  const isMarked = result === UpdateModuleResult.SUCCESS;
  const address = stringifyForLog(module);
  const log = auditLog([LoggerModules.IR_SYNC, LoggerModules.IR_SEND_MODULE], traceContext);
  const tell = isMarked ? log : log.error;
  tell(
    isMarked
      ? `Module marked as sent for SurveyPK: ${surveyPk} - ModuleId: ${address}`
      : `Error on marking module as sent for module ${address} for SurveyPK: ${surveyPk}`,
  );
}
