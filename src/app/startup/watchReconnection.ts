import { checkForcedDisconnection } from '@/app/startup/checkForcedDisconnection';
import { network } from '@/platform/network/network';
import { FeatureToggle, Logger } from '@/services/host/hostModules';
import { throttle } from '@/services/throttle';

const CHECK_INTERVAL = 10_000;

/**
 * The host can forbid reconnecting while the module runs. From then on the next reachable network
 * closes the sync channel, if the host wants that too.
 */
export async function watchReconnection(): Promise<void> {
  const isDisabled = await askWhetherDisabled();
  if (isDisabled) Logger.logDebug('[RN] disabling reconnection');
  if (isDisabled !== false) return;

  const check = throttle(checkReconnection, CHECK_INTERVAL);
  network.observe(({ internetReachable }) => {
    if (internetReachable) check();
  });
}

async function checkReconnection(): Promise<void> {
  if (await askWhetherDisabled()) await checkForcedDisconnection();
}

/** Nothing when the host gives no answer. */
const askWhetherDisabled = (): Promise<boolean | undefined> =>
  FeatureToggle.shouldDisableReconnection().catch(() => undefined);
