import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { SessionContext } from '@/image_recognition/state/enums/session';
import {
  createSurveyDocument,
  type CreateSurveyVariables,
} from '@/image_recognition/survey/graphql/documents/createSurveyDocument';
import { mutate } from '@/image_recognition/survey/graphql/mutate';

/** Asks for a survey's key, unless the work was cancelled; a failed request is thrown. */
export async function executeCreateSurveyRequest(
  variables: CreateSurveyVariables,
  signal?: AbortSignal,
  traceContext: SessionContext = SessionContext.FOREGROUND,
  /** The tenant that has to be logged in; by default any. */
  tenant?: string,
): Promise<{ createSurvey?: string | null } | undefined> {
  const log = auditLog([LoggerModules.IR_SYNC, LoggerModules.IR_CREATE_SURVEY], traceContext);
  const survey = stringifyForLog(variables);
  if (signal?.aborted) {
    log(`Abort createSurvey - Variables: ${survey}`);
    return undefined;
  }
  const answer = await mutate({ document: createSurveyDocument, variables, tenant });
  log(`Created Survey - Variables: ${survey} - Response: ${stringifyForLog(answer)}`);
  return answer.data;
}
