import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules, type LoggerModule } from '@/image_recognition/state/audit/LoggerModules';
import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import { workForegroundAbortControllerSignal } from '@/image_recognition/state/signals/sessionSignals';
import { setSignalAsync } from '@/image_recognition/state/signals/setSignalAsync';
import { abortAllRequests } from '@/image_recognition/state/foreground/apolloFetch';

export const storeWorkForegroundAbortController = (controller: AbortController): void =>
  setSignalAsync(workForegroundAbortControllerSignal, controller);

/** Cancels the work of the open screens and every request; the promise ends when that is done. */
export const executeWorkForegroundAbortController = (
  modules: LoggerModule | LoggerModule[] = LoggerModules.IR_SPLASH_SCREEN,
): Promise<void> =>
  onNextTick(() => {
    const controller = workForegroundAbortControllerSignal.get();
    if (controller) {
      auditLog(modules).info('Aborting the current work foreground signal');
      controller.abort();
    }
    abortAllRequests();
  });
