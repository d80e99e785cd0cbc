import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { SessionContext, type StartSyncOrigin } from '@/image_recognition/state/enums/session';
import { createIRTraceID } from '@/image_recognition/state/audit/createIRTraceID';
import { isIRModuleRunningInForeground } from '@/image_recognition/state/foreground/isIRModuleRunningInForeground';
import { startEditSurveysSync } from '@/image_recognition/survey/sync/edits/startEditSurveysSync';
import { startSurveysSync } from '@/image_recognition/survey/sync/startSurveysSync';
import { throttle } from '@/services/throttle';

const START_INTERVAL_MS = 30_000;

/** The callers that wait for the next start. */
const waiting: ((syncs: Promise<boolean>) => void)[] = [];

/** The syncs of the last start, until the next start is allowed. */
let recentSyncs: Promise<boolean> | undefined;

const startThrottled = throttle((origin: StartSyncOrigin) => {
  const syncs = startSyncs(origin);
  recentSyncs = syncs;
  setTimeout(() => {
    if (recentSyncs === syncs) recentSyncs = undefined;
  }, START_INTERVAL_MS);
  waiting.splice(0).forEach((answer) => answer(syncs));
}, START_INTERVAL_MS);

/**
 * Sends what waits on the phone, but starts only every 30 seconds, because a network that comes and
 * goes reports itself again and again. The promise ends with the syncs, and tells whether they
 * could start.
 */
export const throttledInitSurveysSync = (origin: StartSyncOrigin): Promise<boolean> =>
  new Promise((resolve) => {
    waiting.push(resolve);
    startThrottled(origin);
  });

/**
 * For a caller that can't wait for the next start: up to 30 seconds after the last one, the promise
 * ends with the syncs of that one.
 */
export const joinSurveysSync = (origin: StartSyncOrigin): Promise<boolean> =>
  recentSyncs ?? throttledInitSurveysSync(origin);

async function startSyncs(origin: StartSyncOrigin): Promise<boolean> {
  if (isIRModuleRunningInForeground()) {
    auditLog(
      LoggerModules.IR_SYNC,
      SessionContext.FOREGROUND,
    )('Skipping startSyncs - The IR module is active in the foreground.');
    return false;
  }
  await createIRTraceID(SessionContext.BACKGROUND);
  await Promise.all([startSurveysSync(origin), startEditSurveysSync(origin)]);
  return true;
}
