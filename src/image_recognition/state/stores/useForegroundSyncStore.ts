import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { auditStore } from '@/image_recognition/state/stores/auditStore';
import { createStore, type CreateActions } from '@/image_recognition/state/stores/createStore';
import {
  type ForegroundSyncError,
  foregroundSyncStoreInitialState,
  type ForegroundSyncState,
  type ResumePoint,
  type MachineState,
  type ModuleSyncStatus,
  type PausedReason,
} from '@/image_recognition/state/syncMachine/ForegroundSyncState';

interface ForegroundSyncStoreActions {
  setMachineState(status: MachineState): void;
  setPerModuleStatus(moduleId: string, status: ModuleSyncStatus): void;
  setError(error: ForegroundSyncError | undefined): void;
  setPausedReason(reason: PausedReason | undefined): void;
  setResumeFrom(resumeFrom: ResumePoint | undefined): void;
  setSurveyPk(surveyPk: string | undefined): void;
  /** Fields that are not given stay; a given `undefined` clears. */
  applyState(changes: Partial<ForegroundSyncState>): void;
  reset(): void;
}

const log = (message: string) => auditStore('ForegroundSyncStore', message);

export const createForegroundSyncStoreActions: CreateActions<
  ForegroundSyncState,
  ForegroundSyncStoreActions
> = (update, read, store) => ({
  setMachineState: (status) => {
    update({ status });
    log(`status has been set to: ${status}`);
  },
  setPerModuleStatus: (moduleId, status) => {
    update({ perModuleStatus: { ...read().perModuleStatus, [moduleId]: status } });
    log(`module ${moduleId} status has been set to: ${status}`);
  },
  setError: (error) => {
    update({ error });
    log(`error has been set to: ${stringifyForLog(error)}`);
  },
  setPausedReason: (pausedReason) => {
    update({ pausedReason });
    log(`pausedReason has been set to: ${pausedReason ?? null}`);
  },
  setResumeFrom: (resumeFrom) => {
    update({ resumeFrom });
    log(`resumeFrom has been set to: ${stringifyForLog(resumeFrom)}`);
  },
  setSurveyPk: (surveyPk) => {
    update({ surveyPk });
    log(`surveyPk has been set to: ${surveyPk ?? null}`);
  },
  applyState: (changes) => {
    update(changes);
    log(`state has been applied: ${stringifyForLog(changes)}`);
  },
  reset: () => {
    update(store.getInitialState(), true);
    log('Foreground sync store has been reset to initial state');
  },
});

export const useForegroundSyncStore = createStore<ForegroundSyncState & ForegroundSyncStoreActions>(
  (...operations) => ({
    ...foregroundSyncStoreInitialState,
    ...createForegroundSyncStoreActions(...operations),
  }),
);
