import { FeatureToggle } from '@/services/host/hostModules';
import { disconnect } from '@/services/sync/disconnect';

/** Closes the sync channel when the host demands it, but not when the host gives no answer. */
export async function checkForcedDisconnection(): Promise<void> {
  const mustDisconnect = await FeatureToggle.shouldForceDisconnection().catch(() => false);
  if (mustDisconnect) await disconnect();
}
