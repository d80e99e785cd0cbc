export const MachineState = {
  AWAITING_SURVEY_PK: 'AWAITING_SURVEY_PK',
  CREATING_SURVEY: 'CREATING_SURVEY',
  /** The service knows the survey, which waits for its modules. */
  AWAITING_MODULES: 'AWAITING_MODULES',
  PREPROCESSING: 'PREPROCESSING',
  UPLOADING: 'UPLOADING',
  PAUSED: 'PAUSED',
  /** Stopped by a failure that isn't tried again. */
  ERROR: 'ERROR',
  COMPLETED: 'COMPLETED',
} as const;

export type MachineState = (typeof MachineState)[keyof typeof MachineState];

export const PausedReason = {
  /** The promoter paused. */
  USER: 'USER',
  /** The connection was lost. */
  CONNECTION: 'CONNECTION',
} as const;

export type PausedReason = (typeof PausedReason)[keyof typeof PausedReason];

export const ModuleSyncStatus = {
  QUEUED: 'QUEUED',
  PREPROCESSING: 'PREPROCESSING',
  UPLOADING: 'UPLOADING',
  UPLOADED: 'UPLOADED',
  ERROR: 'ERROR',
} as const;

export type ModuleSyncStatus = (typeof ModuleSyncStatus)[keyof typeof ModuleSyncStatus];

export const ForegroundSyncErrorKind = {
  /** The failure may pass, but the attempts are used up. */
  TRANSIENT_EXHAUSTED: 'TRANSIENT_EXHAUSTED',
  NON_RETRYABLE: 'NON_RETRYABLE',
} as const;

export type ForegroundSyncErrorKind =
  (typeof ForegroundSyncErrorKind)[keyof typeof ForegroundSyncErrorKind];

export interface ForegroundSyncError {
  kind: ForegroundSyncErrorKind;
  message: string;
  attempts: number;
}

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

/** An event that can change the machine's state. */
export type SyncMachineEvent =
  | { type: typeof SyncEvent.SURVEY_CREATED; surveyPk: string }
  | {
      type: typeof SyncEvent.OP_FAILED;
      /** Whether creating the survey has failed and may be tried again. */
      retryableSurveyCreation: boolean;
      error: ForegroundSyncError;
    }
  | { type: Exclude<SyncEvent, 'SURVEY_CREATED' | 'OP_FAILED'> };

/** What the machine was doing when it paused. */
export interface ResumePoint {
  phase: MachineState;
  moduleId: string | undefined;
}

/** No field is optional, so that a cleared one overwrites the stored one in a merge. */
export interface ForegroundSyncState {
  status: MachineState;
  pausedReason: PausedReason | undefined;
  surveyPk: string | undefined;
  currentModuleId: string | undefined;
  error: ForegroundSyncError | undefined;
  /** The modules' statuses by module id. */
  perModuleStatus: Record<string, ModuleSyncStatus>;
  resumeFrom: ResumePoint | undefined;
}

export const foregroundSyncStoreInitialState: ForegroundSyncState = {
  status: MachineState.AWAITING_SURVEY_PK,
  pausedReason: undefined,
  surveyPk: undefined,
  currentModuleId: undefined,
  error: undefined,
  perModuleStatus: {},
  resumeFrom: undefined,
};
