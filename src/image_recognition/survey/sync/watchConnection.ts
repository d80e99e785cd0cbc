import { countAbortions } from '@/image_recognition/state/foreground/apolloFetch';
import { getReachability } from '@/image_recognition/survey/sync/getReachability';
import { network } from '@/platform/network/network';

interface ConnectionWatch {
  /** The internet was out of reach, or all requests were cancelled, at any time since the start. */
  wasCut(): Promise<boolean>;
  stop(): void;
}

/**
 * Tells whether a survey could fail for want of a connection. Such a failure says nothing about the
 * survey and must not use up one of its tries, so it isn't handed to `handleSyncErrorAndDeadLetter`.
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
