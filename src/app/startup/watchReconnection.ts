import { checkForcedDisconnection } from '@/app/startup/checkForcedDisconnection';
import { network } from '@/platform/network/network';
import { FeatureToggle, Logger } from '@/services/host/hostModules';
import { throttle } from '@/services/throttle';

const CHECK_INTERVAL_MS = 10_000;

/**
 * The host can forbid reconnecting while the module runs, so it is asked again whenever the
 * internet can be reached. If it forbids reconnecting, it may also want the sync channel closed.
 */
export async function watchReconnection(): Promise<void> {
  const isDisabled = await askWhetherDisabled();
  if (isDisabled) Logger.logDebug('[RN] disabling reconnection');
  if (isDisabled !== false) return;

  const check = throttle(checkReconnection, CHECK_INTERVAL_MS);
  network.observe(({ internetReachable }) => {
    if (internetReachable) check();
  });
}

async function checkReconnection(): Promise<void> {
  if (await askWhetherDisabled()) await checkForcedDisconnection();
}

/** Undefined when the host gives no answer. */
const askWhetherDisabled = (): Promise<boolean | undefined> =>
  FeatureToggle.shouldDisableReconnection().catch(() => undefined);
