import { Logger } from '@/services/host/hostModules';

/**
 * Calls a check-in operation that may be missing or fail. The host itself tells the user what went
 * wrong, and the screen goes on showing the current check-in.
 */
export async function callCheckIn(call: () => Promise<void> | undefined): Promise<void> {
  try {
    await call();
  } catch (error) {
    Logger.logDebug(`[RN] the host's check-in failed: ${error}`);
  }
}
