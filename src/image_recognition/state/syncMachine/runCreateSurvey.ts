import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules, type LoggerModule } from '@/image_recognition/state/audit/LoggerModules';
import { getNewSurvey, type NewSurvey } from '@/image_recognition/state/records/getNewSurvey';
import { createOrReturnSurveyUid } from '@/image_recognition/state/stores/createOrReturnSurveyUid';
import { useSessionStore } from '@/image_recognition/state/stores/useSessionStore';
import {
  ForegroundSyncErrorKind,
  SyncEvent,
  type SyncMachineEvent,
} from '@/image_recognition/state/syncMachine/ForegroundSyncState';
import type { SyncQueryGateway } from '@/image_recognition/state/syncMachine/SyncQueryGateway';
import { getErrorMessage } from '@/services/getErrorMessage';

const NO_PARAMETERS = 'Failed to create survey PK';

export const getCreateSurveyAuditModules = (): LoggerModule[] => [
  LoggerModules.IR_SYNC,
  LoggerModules.IR_CREATE_SURVEY,
];

/** Creates the survey on the service unless it has a key, and answers the event for the machine. */
export async function runCreateSurvey(
  gateway: SyncQueryGateway,
  currentSurveyPk?: string,
): Promise<SyncMachineEvent> {
  if (currentSurveyPk) {
    log(`[runCreateSurvey] surveyPk already set: ${currentSurveyPk}. Skipping`);
    return { type: SyncEvent.SURVEY_CREATED, surveyPk: currentSurveyPk };
  }

  log('[runCreateSurvey] starting');
  try {
    const surveyPk = await gateway.createSurvey(describeSurvey());
    log(`[runCreateSurvey] survey created with surveyPk: ${surveyPk}`);
    return { type: SyncEvent.SURVEY_CREATED, surveyPk };
  } catch (error) {
    return createFailure(error);
  }
}

function describeSurvey(): NewSurvey {
  const { irParams } = useSessionStore.getState();
  if (!irParams) throw new Error(NO_PARAMETERS);
  return getNewSurvey(irParams, createOrReturnSurveyUid());
}

function createFailure(error: unknown): SyncMachineEvent {
  const message = getErrorMessage(error);
  const isRetryable = !(error instanceof Error && message === NO_PARAMETERS);
  log.error(`[runCreateSurvey] failed (retryable=${isRetryable}): ${message}`);
  const { TRANSIENT_EXHAUSTED, NON_RETRYABLE } = ForegroundSyncErrorKind;
  return {
    type: SyncEvent.OP_FAILED,
    retryableSurveyCreation: isRetryable,
    error: { kind: isRetryable ? TRANSIENT_EXHAUSTED : NON_RETRYABLE, message, attempts: 1 },
  };
}

const log = auditLog(getCreateSurveyAuditModules());
