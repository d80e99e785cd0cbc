import { auditLog, type AuditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules, type LoggerModule } from '@/image_recognition/state/audit/LoggerModules';
import { getNewSurvey, type NewSurvey } from '@/image_recognition/state/records/getNewSurvey';
import type { IRParams } from '@/image_recognition/state/records/IRParams';
import {
  currentSurveyPk,
  workForegroundAbortControllerSignal,
} from '@/image_recognition/state/signals/sessionSignals';
import { createOrReturnSurveyUid } from '@/image_recognition/state/stores/createOrReturnSurveyUid';
import { executeCreateSurveyRequest } from '@/image_recognition/survey/setup/executeCreateSurveyRequest';
import { onNextTickOfSurvey } from '@/image_recognition/survey/setup/onNextTickOfSurvey';
import { runOnceAtATime } from '@/image_recognition/survey/setup/runOnceAtATime';
import { delay } from '@/platform/delay';
import { network } from '@/platform/network/network';

const MAX_ATTEMPTS = 3;
const RETRY_DELAY_MS = 2_000;

/** Gets the open survey its key from the service; answers the key only when it is new. */
export const configureSurvey = runOnceAtATime(
  async (
    params: IRParams,
    modules: LoggerModule[] = [LoggerModules.IR_SURVEY],
  ): Promise<string | undefined> => {
    const log = auditLog(modules);
    const surveyUid = createOrReturnSurveyUid();
    const signal = workForegroundAbortControllerSignal.get()?.signal;
    try {
      const { internetReachable } = await network.getState();
      const obstacle = findObstacle(internetReachable, signal);
      if (obstacle) {
        log.info(obstacle);
        return undefined;
      }

      log('Starting configureSurvey');
      const surveyPk = await requestSurveyPk(getNewSurvey(params, surveyUid), signal, log);
      if (!surveyPk) return undefined;
      const isOpen = await onNextTickOfSurvey(surveyUid, () => {
        if (currentSurveyPk.get()) return;
        currentSurveyPk.set(surveyPk);
        log(`Survey updated with surveyPk: ${surveyPk}`);
      });
      return isOpen ? surveyPk : undefined;
    } catch (error) {
      log.error(`Error configuring survey - ${error}`);
      return undefined;
    }
  },
);

function findObstacle(internetReachable: boolean | null, signal?: AbortSignal): string | undefined {
  if (!internetReachable) return 'No internet connection to configure survey. Skipping';
  if (signal?.aborted) return 'Survey configuration aborted.';
  const surveyPk = currentSurveyPk.get();
  return surveyPk ? `Survey already configured ${surveyPk}. Skipping` : undefined;
}

async function requestSurveyPk(
  survey: NewSurvey,
  signal: AbortSignal | undefined,
  log: AuditLog,
): Promise<string | null | undefined> {
  for (let attempt = 1; !signal?.aborted; attempt++) {
    try {
      const answer = await executeCreateSurveyRequest(survey, signal);
      return answer?.createSurvey;
    } catch (error) {
      if (attempt === MAX_ATTEMPTS) throw error;
      log(`Attempt ${attempt} failed - ${error}. Retrying in 2 seconds...`);
      await delay(RETRY_DELAY_MS);
    }
  }
  return undefined;
}
