import { StartSyncOrigin } from '@/image_recognition/state/enums/session';
import type { PassKind } from '@/image_recognition/survey/sync/passes';
import { throttledInitSurveysSync } from '@/image_recognition/survey/sync/throttledInitSurveysSync';

const SHORTEST_WAIT = 5 * 60_000;
const LONGEST_WAIT = 60 * 60_000;

/** What an outage has left behind. */
const left = new Set<PassKind>();
let wait = SHORTEST_WAIT;
let timer: ReturnType<typeof setTimeout> | undefined;

/**
 * A service that is down says nothing when it comes back, and the network doesn't change then: what
 * it left behind is tried again by time, less and less often.
 */
export function planLaterPass(kind: PassKind, hasOutage: boolean): void {
  if (hasOutage) left.add(kind);
  else left.delete(kind);
  if (left.size === 0) wait = SHORTEST_WAIT;
  if (!hasOutage || timer) return;
  startAfter(wait);
  wait = Math.min(2 * wait, LONGEST_WAIT);
}

/**
 * Starts a pass. While the promoter is at work in image recognition it doesn't start, and comes
 * again later: the network that asked for it says nothing more.
 */
export async function startPass(waitIfBusy = SHORTEST_WAIT): Promise<void> {
  const hasStarted = await throttledInitSurveysSync(StartSyncOrigin.RECONNECTION);
  if (!hasStarted && !timer) startAfter(waitIfBusy);
}

function startAfter(milliseconds: number): void {
  timer = setTimeout(() => {
    timer = undefined;
    void startPass(milliseconds);
  }, milliseconds);
}
