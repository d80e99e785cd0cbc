import { Logger } from '@/services/host/hostModules';

/**
 * For what the host may lack or fail to do: it tells the user itself what went wrong, and the
 * screen goes on showing the check-in as it is.
 */
export async function callCheckIn(call: () => Promise<void> | undefined): Promise<void> {
  try {
    await call();
  } catch (error) {
    Logger.logDebug(`[RN] the host's check-in failed: ${error}`);
  }
}
