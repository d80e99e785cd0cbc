import {
  type ForegroundSyncState,
  MachineState,
  PausedReason,
  SyncEvent,
  type SyncMachineEvent,
} from '@/image_recognition/state/syncMachine/ForegroundSyncState';

/** The machine's state after the event; the very same record when the event changes nothing. */
export function transition(
  state: ForegroundSyncState,
  event: SyncMachineEvent,
): ForegroundSyncState {
  const changes = getChanges(state, event);
  return changes ? { ...state, ...changes } : state;
}

type Changes = Partial<ForegroundSyncState> | undefined;

function getChanges(state: ForegroundSyncState, event: SyncMachineEvent): Changes {
  switch (state.status) {
    case MachineState.AWAITING_SURVEY_PK:
      return event.type === SyncEvent.START
        ? { status: MachineState.CREATING_SURVEY, error: undefined }
        : undefined;
    case MachineState.CREATING_SURVEY:
      return finishCreation(event);
    case MachineState.AWAITING_MODULES:
      return pause(state, event);
    case MachineState.PREPROCESSING:
    case MachineState.UPLOADING:
      return event.type === SyncEvent.OP_FAILED
        ? { status: MachineState.ERROR, error: event.error }
        : pause(state, event);
    case MachineState.PAUSED:
      return resume(state, event);
    case MachineState.ERROR:
    case MachineState.COMPLETED:
      return undefined;
  }
}

function finishCreation(event: SyncMachineEvent): Changes {
  if (event.type === SyncEvent.SURVEY_CREATED) {
    return { status: MachineState.AWAITING_MODULES, surveyPk: event.surveyPk, error: undefined };
  }
  if (event.type !== SyncEvent.OP_FAILED) return undefined;
  return event.retryableSurveyCreation
    ? { status: MachineState.AWAITING_SURVEY_PK, error: undefined }
    : { status: MachineState.ERROR, error: event.error };
}

function pause(state: ForegroundSyncState, { type }: SyncMachineEvent): Changes {
  if (type !== SyncEvent.PAUSE && type !== SyncEvent.CONNECTION_LOST) return undefined;
  return {
    status: MachineState.PAUSED,
    pausedReason: type === SyncEvent.PAUSE ? PausedReason.USER : PausedReason.CONNECTION,
    resumeFrom: { phase: state.status, moduleId: state.currentModuleId },
  };
}

function resume({ pausedReason }: ForegroundSyncState, { type }: SyncMachineEvent): Changes {
  const isBack = type === SyncEvent.CONNECTION_RESTORED && pausedReason === PausedReason.CONNECTION;
  if (type !== SyncEvent.RESUME && !isBack) return undefined;
  return { status: MachineState.AWAITING_MODULES, pausedReason: undefined, resumeFrom: undefined };
}
