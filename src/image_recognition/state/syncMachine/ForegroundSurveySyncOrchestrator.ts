import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { useForegroundSyncStore } from '@/image_recognition/state/stores/useForegroundSyncStore';
import {
  type ForegroundSyncState,
  MachineState,
  SyncEvent,
  type SyncMachineEvent,
} from '@/image_recognition/state/syncMachine/ForegroundSyncState';
import { runCreateSurvey } from '@/image_recognition/state/syncMachine/runCreateSurvey';
import type { SyncQueryGateway } from '@/image_recognition/state/syncMachine/SyncQueryGateway';
import { transition } from '@/image_recognition/state/syncMachine/transition';
import { runInDevMode } from '@/services/runInDevMode';

/**
 * Will send a survey while the promoter is still taking photos. So far no screen starts this, and
 * only the survey is created: the modules still go out with the live validation.
 */
export class ForegroundSurveySyncOrchestrator {
  constructor(private readonly gateway: SyncQueryGateway) {}

  getState(): ForegroundSyncState {
    const { status, pausedReason, surveyPk, currentModuleId, error, perModuleStatus, resumeFrom } =
      useForegroundSyncStore.getState();
    return {
      status,
      pausedReason,
      surveyPk,
      currentModuleId,
      error,
      perModuleStatus,
      resumeFrom,
    };
  }

  /** The promise ends when all work that follows from the event has ended. */
  async dispatch(event: SyncMachineEvent): Promise<void> {
    const state = this.getState();
    const next = transition(state, event);
    const payload = `payload: ${stringifyForLog(event)}`;
    if (next === state) {
      log(`EVENT: ${event.type} ignored while in ${state.status} - ${payload}`);
      return;
    }
    log(`EVENT: ${event.type} | FROM: ${state.status} -> TO: ${next.status} - ${payload}`);
    this.persist(next);
    await this.runEffect(next);
  }

  persist(state: ForegroundSyncState): void {
    useForegroundSyncStore.getState().applyState(state);
  }

  async start(): Promise<void> {
    if (!this.getState().surveyPk) await this.dispatch({ type: SyncEvent.START });
  }

  addModule(module: CapturedModule): void {
    print('addModule', module);
  }

  pause(): void {
    print('pause');
  }

  resume(): void {
    print('resume');
  }

  finish(): void {
    print('finish');
  }

  dispose(): void {
    print('dispose');
  }

  async runEffect(state: ForegroundSyncState): Promise<void> {
    if (state.status !== MachineState.CREATING_SURVEY) return;
    await this.dispatch(await runCreateSurvey(this.gateway, state.surveyPk));
  }
}

const log = (message: string) =>
  auditLog(LoggerModules.IR_SYNC)(`[ForegroundSurveySyncOrchestrator] ${message}`);

const print = (...words: unknown[]) =>
  runInDevMode(() => {
    // eslint-disable-next-line no-console
    console.log(...words);
  });
