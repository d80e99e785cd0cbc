import { useCallback, useEffect } from 'react';
import { clearResultScreenSignals } from '@/image_recognition/state/results/clearResultScreenSignals';
import { MixPanelEvents } from '@/image_recognition/state/analytics/MixPanelEvents';
import { useIRAnalytics } from '@/image_recognition/state/analytics/useIRAnalytics';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { clearSignalsStoreUseCase } from '@/image_recognition/state/capture/clearSignalsStoreUseCase';
import { clearZustandStore } from '@/image_recognition/state/stores/clearZustandStore';
import { executeWorkForegroundAbortController } from '@/image_recognition/state/foreground/foregroundWork';

const { IR_BRIDGE } = LoggerModules;

/**
 * Cleans up after image recognition when the calling component unmounts, or when `onCloseRI` is
 * called.
 */
export function useCloseRI() {
  const { trackEvent } = useIRAnalytics();

  const onCloseRI = useCallback(async (): Promise<void> => {
    trackEvent(MixPanelEvents.CLOSE_RI);
    await attempt(() => executeWorkForegroundAbortController([IR_BRIDGE]));
    await attempt(clearSignalsStoreUseCase);
    await attempt(clearZustandStore);
    await attempt(clearResultScreenSignals);
    auditLog(IR_BRIDGE).info('Closing Image Recognition module');
  }, [trackEvent]);

  useEffect(() => () => void onCloseRI(), [onCloseRI]);

  return { onCloseRI };
}

/** A failed step must not stop the others: what stays behind would end up in the next survey. */
async function attempt(step: () => void | Promise<void>): Promise<void> {
  try {
    await step();
  } catch (error) {
    auditLog(IR_BRIDGE).error(`Error while closing RI module: ${stringifyForLog(error)}`);
  }
}
