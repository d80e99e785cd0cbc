import type { SurveyRecord } from '@/database/schemas/imageRecognition';
import { auditLog, type AuditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { SessionContext, StartSyncOrigin } from '@/image_recognition/state/enums/session';
import { noteOutage } from '@/image_recognition/state/foreground/outages';
import { requireTenant } from '@/image_recognition/survey/repository/requireTenant';
import { getAllUnsentSurveys } from '@/image_recognition/survey/repository/surveyQueries';
import { cleanLeftoverPhotos } from '@/image_recognition/survey/sync/cleanLeftoverPhotos';
import { describeOldSurveys } from '@/image_recognition/survey/sync/describeOldSurveys';
import { keepSurveysOfTenant } from '@/image_recognition/survey/sync/keepSurveysOfTenant';
import { leaveOutOpenSurvey } from '@/image_recognition/survey/sync/leaveOutOpenSurvey';
import { createPasses } from '@/image_recognition/survey/sync/passes';
import { sendSurvey } from '@/image_recognition/survey/sync/sendSurvey';
import { SendSurveyResult } from '@/image_recognition/survey/sync/SendSurveyResult';
import { delay } from '@/platform/delay';
import { getReachability } from '@/platform/network/getReachability';
import { getTimeSince } from '@/services/dates/getTimeSince';
import { getErrorMessage } from '@/services/getErrorMessage';

const REST_PER_TRY_MS = 15 * 60_000;

const passes = createPasses('surveys');

interface Pass {
  origin: StartSyncOrigin;
  traceContext: SessionContext;
  log: AuditLog;
}

/** Sends all surveys that wait on the phone, after the delay and any pass that is running then. */
export async function startSurveysSync(
  origin: StartSyncOrigin = StartSyncOrigin.RECONNECTION,
  delayMs = 0,
): Promise<void> {
  const traceContext =
    origin === StartSyncOrigin.FINISH_SURVEY
      ? SessionContext.FOREGROUND
      : SessionContext.BACKGROUND;
  const log = auditLog([LoggerModules.IR_SYNC, LoggerModules.IR_SURVEY], traceContext);

  if (delayMs > 0) await delay(delayMs);
  if (!(await getReachability())) {
    log.info(`No internet connection to start sync. Skipping - From: ${origin}`);
    return;
  }
  if (passes.isRunning()) log.info(`Sync is already running - From ${origin}`);
  await passes.run(async () => {
    let isAllSent = false;
    try {
      isAllSent = await sendPendingSurveys({ origin, traceContext, log });
      await cleanLeftoverPhotos(traceContext);
    } catch (error) {
      log.error(`Message: ${getErrorMessage(error)}`);
    }
    // Whatever is left needs a later pass, as after an outage.
    if (!isAllSent) noteOutage();
    return isAllSent;
  });
}

/** Answers whether all surveys were sent. */
async function sendPendingSurveys(pass: Pass): Promise<boolean> {
  const { origin, traceContext, log } = pass;
  const unsent = await getAllUnsentSurveys(traceContext);
  const pending = await keepSurveysOfTenant(unsent);
  if (pending.length === 0) {
    log(`No surveys to sync - From: ${origin}`);
    return unsent.length === 0;
  }
  const ids = stringifyForLog(pending.map(({ id }) => id));
  log(
    `Starting surveys sync from: ${origin} - Total pending surveys: ${pending.length} - Surveys: ${ids}`,
  );

  const isForced = origin === StartSyncOrigin.MESSAGING_FORCE_SYNC;
  const surveys = leaveOutOpenSurvey(pending).filter((survey) => isForced || !isResting(survey));
  const oldSurveys = describeOldSurveys(surveys);
  if (oldSurveys) log.error(`Found old surveys not synced. ${oldSurveys}`);

  let sent = 0;
  for (const survey of surveys) {
    await requireTenant(survey.tenant);
    if (await isSent(survey, pass)) sent++;
  }
  log(
    `Finished surveys sync from: ${origin} - Success: ${sent} | Failed: ${surveys.length - sent} | Total: ${surveys.length}`,
  );
  return sent === unsent.length;
}

/**
 * Whether the survey was refused a short while ago. A service in trouble refuses surveys, too, and
 * its answers don't tell the difference. So a survey rests longer after each refusal: its ten tries
 * then last for 11 hours, and not only until the promoter has finished ten more surveys.
 */
function isResting({ syncErrors }: SurveyRecord): boolean {
  const refusedAt = Date.parse(syncErrors.at(-1)?.createdAt ?? '');
  return getTimeSince(refusedAt) < syncErrors.length * REST_PER_TRY_MS;
}

/** Sends a survey and answers whether that worked. Never throws, so that the others go out, too. */
async function isSent(survey: SurveyRecord, { traceContext, log }: Pass): Promise<boolean> {
  try {
    const result = await sendSurvey(survey, true, traceContext);
    return result === SendSurveyResult.SUCCESS || result === SendSurveyResult.SURVEY_ALREADY_SENT;
  } catch (error) {
    log.error(`Survey: ${survey.id} - Message: ${getErrorMessage(error)}`);
    return false;
  }
}
