import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { SessionContext } from '@/image_recognition/state/enums/session';
import * as repository from '@/image_recognition/survey/repository/moduleWrites';
import { UpdateModuleResult } from '@/image_recognition/survey/repository/UpdateModuleResult';

/**
 * Stores a module's job for the next pass. A failure only costs a second job, so it just gets an
 * audit line.
 */
export async function setModuleJobPk(
  surveyId: string,
  moduleId: string,
  jobPk: string,
  traceContext: SessionContext = SessionContext.FOREGROUND,
): Promise<void> {
  const result = await repository.setModuleJobPk({ surveyId, moduleId }, jobPk);
  if (result === UpdateModuleResult.SUCCESS) return;
  auditLog(LoggerModules.IR_SYNC, traceContext).error(
    `Error on setting module job pk for survey ${surveyId} and module ${moduleId}`,
  );
}
