import { nowFormatted } from '@/services/dates/now';

/**
 * The time in the names of photos that replace earlier ones. Only a module's newest photos count,
 * so the time is later than the earlier ones, even if the phone's clock was set back.
 */
export function getSavingTime(earlier: string[]): string {
  const now = nowFormatted();
  const last = earlier.sort().at(-1);
  return !last || last < now ? now : addSecond(last);
}

/** Calculates in UTC, where no hour is skipped or repeated. */
function addSecond(time: string): string {
  const [year, month, day, hour, minute, second] = time.split('-').map(Number);
  const next = new Date(Date.UTC(year, month - 1, day, hour, minute, second + 1));
  return next.toISOString().slice(0, 19).replace(/[T:]/g, '-');
}
