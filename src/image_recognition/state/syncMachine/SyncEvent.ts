import type { ForegroundSyncError } from '@/image_recognition/state/syncMachine/ForegroundSyncError';

export const SyncEvent = {
  START: 'START',
  SURVEY_CREATED: 'SURVEY_CREATED',
  MODULE_ENQUEUED: 'MODULE_ENQUEUED',
  OP_SUCCEEDED: 'OP_SUCCEEDED',
  OP_FAILED: 'OP_FAILED',
  CONNECTION_LOST: 'CONNECTION_LOST',
  CONNECTION_RESTORED: 'CONNECTION_RESTORED',
  PAUSE: 'PAUSE',
  RESUME: 'RESUME',
  FINISH: 'FINISH',
} as const;

export type SyncEvent = (typeof SyncEvent)[keyof typeof SyncEvent];

/** What happened, as the machine takes it. */
export type SyncMachineEvent =
  | { type: typeof SyncEvent.SURVEY_CREATED; surveyPk: string }
  | {
      type: typeof SyncEvent.OP_FAILED;
      /** The survey was being created, and that may be tried again. */
      retryableSurveyCreation: boolean;
      error: ForegroundSyncError;
    }
  | { type: Exclude<SyncEvent, 'SURVEY_CREATED' | 'OP_FAILED'> };
