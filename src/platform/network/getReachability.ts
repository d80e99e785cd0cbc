import { network } from '@/platform/network/network';

/** Whether the internet can be reached, as far as the phone knows; a failed look-up means no. */
export async function getReachability(): Promise<boolean | null> {
  try {
    return (await network.getState()).internetReachable;
  } catch {
    return false;
  }
}
