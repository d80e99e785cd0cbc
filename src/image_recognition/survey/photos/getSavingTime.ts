import { nowFormatted } from '@/services/dates/now';

/**
 * The time in the names of photos that replace others. The newest photos are the module's, so it is
 * later than those of the others, even when the phone's clock was set back.
 */
export function getSavingTime(earlier: string[]): string {
  const now = nowFormatted();
  const last = earlier.sort().at(-1);
  return !last || last < now ? now : addSecond(last);
}

/** Reckons in the one time zone that never repeats an hour. */
function addSecond(time: string): string {
  const [year, month, day, hour, minute, second] = time.split('-').map(Number);
  const next = new Date(Date.UTC(year, month - 1, day, hour, minute, second + 1));
  return next.toISOString().slice(0, 19).replace(/[T:]/g, '-');
}
