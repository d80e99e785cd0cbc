import { roundNoiseAway } from '@/image_recognition/state/rules/roundNoiseAway';
import type { HistoryEntry } from '@/image_recognition/survey/cloud/dashboard/DashData';

/** The score of the week before the reported one, which is the last entry. */
export function getLastWeekScore(history: HistoryEntry[]): number | undefined {
  const entry = history.length > 2 ? history.at(-2) : history[0];
  return entry?.score;
}

/** The texts and height of one week's bar in the history. */
export function getHistoryBar({ date, score }: HistoryEntry) {
  const percent = roundNoiseAway(100 * score);
  const [, month, day] = date.split('-');
  return { percent, value: `${Math.floor(percent)}%`, label: `${day}/${month}` };
}
