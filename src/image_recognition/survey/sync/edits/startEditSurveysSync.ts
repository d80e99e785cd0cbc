import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { SessionContext, StartSyncOrigin } from '@/image_recognition/state/enums/session';
import { noteOutage } from '@/image_recognition/state/foreground/outages';
import { waitForCorrections } from '@/image_recognition/survey/repository/corrections';
import { requireTenant } from '@/image_recognition/survey/repository/requireTenant';
import { getAllUnsentEditResultSurveys } from '@/image_recognition/survey/repository/surveyQueries';
import { describeOldSurveys } from '@/image_recognition/survey/sync/describeOldSurveys';
import { sendEditSurveyResult } from '@/image_recognition/survey/sync/edits/sendEditSurveyResult';
import { keepSurveysOfTenant } from '@/image_recognition/survey/sync/keepSurveysOfTenant';
import { leaveOutOpenSurvey } from '@/image_recognition/survey/sync/leaveOutOpenSurvey';
import { createPasses } from '@/image_recognition/survey/sync/passes';
import { getReachability } from '@/platform/network/getReachability';
import { getErrorMessage } from '@/services/getErrorMessage';

const AUDIT_MODULES = [LoggerModules.IR_SYNC, LoggerModules.IR_EDITING_RESULTS];

const passes = createPasses('corrections');

/** Sends all pending corrections, after any pass that is running already. */
export async function startEditSurveysSync(
  origin: StartSyncOrigin = StartSyncOrigin.RECONNECTION,
  traceContext: SessionContext = SessionContext.BACKGROUND,
): Promise<void> {
  const log = auditLog(AUDIT_MODULES, traceContext);
  if (!(await getReachability())) {
    log.info('No internet connection to start sync. Skipping');
    return;
  }
  if (passes.isRunning()) log.info('Sync is already running');
  await passes.run(async () => {
    try {
      return await sendPendingEdits(origin, traceContext);
    } catch (error) {
      log.error(`Message: ${getErrorMessage(error)}`);
      noteOutage();
      return false;
    }
  });
}

/** Answers whether all corrections were sent. */
async function sendPendingEdits(
  origin: StartSyncOrigin,
  traceContext: SessionContext,
): Promise<boolean> {
  const log = auditLog(AUDIT_MODULES, traceContext);
  await waitForCorrections();
  const unsent = await getAllUnsentEditResultSurveys(traceContext);
  const pending = await keepSurveysOfTenant(unsent);
  if (pending.length === 0) {
    log(`No edit results to sync - From: ${origin}`);
    return unsent.length === 0;
  }
  const ids = stringifyForLog(pending.map(({ id }) => id));
  log(
    `Starting edit results sync from: ${origin} - Total pending edit results: ${pending.length} - Edit results: ${ids}`,
  );

  const surveys = leaveOutOpenSurvey(pending);
  const oldSurveys = describeOldSurveys(surveys);
  if (oldSurveys) {
    log.error(`Found old surveys not synced result Edition. ${oldSurveys}`);
  }
  let isAllSent = surveys.length === unsent.length;
  for (const survey of surveys) {
    await requireTenant(survey.tenant);
    if (!(await sendEditSurveyResult(survey, undefined, traceContext))) isAllSent = false;
  }
  log(`Finished edit results sync from: ${origin} - Total send edit results: ${surveys.length}`);
  return isAllSent;
}
