import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import type { ConsolidatedScoreDto, DailyScoreDto } from '@/perfect_store/api/records/ScoreListDto';

const DATE_TIME = "yyyy-MM-dd'T'HH:mm:ss.SSSxxx";

/** A period without a time starts at midnight in UTC, as the score engine counts it. */
function toLocalDateTime(text: string): string {
  const date = new Date(text);
  return isValid(date) ? format(date, DATE_TIME) : '';
}

export const consolidatedScoreToDailyScore = (scores: ConsolidatedScoreDto[]) =>
  scores.map(({ title, startDate, ...score }) => ({
    ...score,
    id: -1,
    source: '',
    pillars: [],
    titleDate: title,
    scoreDate: toLocalDateTime(startDate),
  }));

/** The consolidated scores come first. */
export const getMergedScores = (
  dailyScores: DailyScoreDto[],
  consolidatedScores: ConsolidatedScoreDto[],
): DailyScoreDto[] => [...consolidatedScoreToDailyScore(consolidatedScores), ...dailyScores];
