import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { SessionContext } from '@/image_recognition/state/enums/session';
import {
  requestPreProcessDocument,
  type PreProcessJob,
  type RequestPreProcessVariables,
} from '@/image_recognition/survey/graphql/documents/requestPreProcessDocument';
import { mutate } from '@/image_recognition/survey/graphql/mutate';

/** Opens a job for a module's photos; a failed request is thrown. */
export async function executePreProcessRequest(
  variables: RequestPreProcessVariables,
  traceContext: SessionContext = SessionContext.FOREGROUND,
  /** The tenant that has to be logged in; by default any. */
  tenant?: string,
): Promise<PreProcessJob | null | undefined> {
  auditLog(
    LoggerModules.IR_SYNC,
    traceContext,
  )(`Sending requestPreProcess with variables: ${stringifyForLog(variables)}`);
  const { data } = await mutate({ document: requestPreProcessDocument, variables, tenant });
  return data?.requestPreProcess;
}
