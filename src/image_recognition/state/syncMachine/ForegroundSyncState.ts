import type { ForegroundSyncError } from '@/image_recognition/state/syncMachine/ForegroundSyncError';
import { MachineState } from '@/image_recognition/state/syncMachine/MachineState';
import type { ModuleSyncStatus } from '@/image_recognition/state/syncMachine/ModuleSyncStatus';
import type { PausedReason } from '@/image_recognition/state/syncMachine/PausedReason';

/** Where the machine stood when it paused. */
export interface ResumePoint {
  phase: MachineState;
  moduleId: string | undefined;
}

/** Every field is always there: a cleared one has to overwrite the stored one in a merge. */
export interface ForegroundSyncState {
  status: MachineState;
  pausedReason: PausedReason | undefined;
  surveyPk: string | undefined;
  currentModuleId: string | undefined;
  error: ForegroundSyncError | undefined;
  /** By module id. */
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
