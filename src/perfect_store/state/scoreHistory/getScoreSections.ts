import { isValid } from 'date-fns/isValid';
import { parseISO } from 'date-fns/parseISO';
import type { HistoryScore } from '@/perfect_store/state/scoreHistory/ScoreHistory';

export interface ScoreSection {
  index: number;
  /** The year. */
  title: number;
  data: HistoryScore[];
}

/** A consolidation stands where its period starts. */
export const getHistoryDate = ({
  isConsolidated,
  consolidatedDateRange,
  date,
}: HistoryScore): string =>
  isConsolidated && consolidatedDateRange ? consolidatedDateRange.start : date;

/** The newest first, by year; what has no readable date belongs to none. */
export function getScoreSections(scores: HistoryScore[]): ScoreSection[] {
  const years = new Map<number, HistoryScore[]>();
  const newestFirst = [...scores].sort((first, second) =>
    getHistoryDate(second).localeCompare(getHistoryDate(first)),
  );
  for (const score of newestFirst) {
    const day = parseISO(getHistoryDate(score));
    if (!isValid(day)) continue;
    const year = day.getFullYear();
    years.set(year, [...(years.get(year) ?? []), score]);
  }
  return [...years]
    .sort(([first], [second]) => second - first)
    .map(([title, data], index) => ({ index, title, data }));
}
