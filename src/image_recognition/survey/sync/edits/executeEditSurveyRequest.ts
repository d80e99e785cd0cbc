import { InstanaCustomEvents } from '@/image_recognition/state/analytics/InstanaCustomEvents';
import { reportSurveyEvent } from '@/image_recognition/state/analytics/reportSurveyEvent';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { SessionContext } from '@/image_recognition/state/enums/session';
import {
  editSurveyDocument,
  type EditSurveyVariables,
} from '@/image_recognition/survey/graphql/documents/editSurveyDocument';
import { mutate } from '@/image_recognition/survey/graphql/mutate';

/** Sends corrections; a failed request is thrown, a refusal shows in the answer's status. */
export async function executeEditSurveyRequest(
  variables: EditSurveyVariables,
  traceContext: SessionContext = SessionContext.FOREGROUND,
  /** The tenant that has to be logged in; by default any. */
  tenant?: string,
): Promise<{ editSurvey?: { status?: string | null } | null } | undefined> {
  const log = (message: string) =>
    auditLog(
      [LoggerModules.IR_SYNC, LoggerModules.IR_EDITING_RESULTS],
      traceContext,
    )(`${message} with params: ${stringifyForLog(variables)}`);
  log('Sending editSurvey request');
  const { data } = await mutate({ document: editSurveyDocument, variables, tenant });
  if (data?.editSurvey?.status === 'OK') {
    log('Resulting editSurvey request successful');
    registerEditSurveyTelemetry(variables.surveyPk);
  }
  return data;
}

const registerEditSurveyTelemetry = (surveyPk: string): void =>
  reportSurveyEvent(InstanaCustomEvents.SURVEY_EDITED_SUCCESSFULLY, surveyPk);
