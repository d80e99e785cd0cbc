import { countAbortions } from '@/image_recognition/state/foreground/apolloFetch';
import { getReachability } from '@/platform/network/getReachability';
import { network } from '@/platform/network/network';

interface ConnectionWatch {
  /**
   * Whether the internet was out of reach, or all requests were cancelled, since the watch began.
   */
  wasCut(): Promise<boolean>;
  stop(): void;
}

/**
 * Tells whether the connection was cut while a survey was being sent. Such a failure isn't the
 * survey's fault and doesn't count as one of its tries (`handleSyncErrorAndDeadLetter`).
 */
export function watchConnection(): ConnectionWatch {
  const abortionsBefore = countAbortions();
  let wasUnreachable = false;
  const stop = network.observe(({ internetReachable }) => {
    if (internetReachable === false) wasUnreachable = true;
  });
  return {
    wasCut: async () => {
      const isUnreachable = wasUnreachable || (await getReachability()) === false;
      return isUnreachable || countAbortions() !== abortionsBefore;
    },
    stop,
  };
}
