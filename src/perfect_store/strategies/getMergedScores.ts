import type { ConsolidatedScoreDto, DailyScoreDto } from '@/perfect_store/api/records/ScoreListDto';

export const consolidatedScoreToDailyScore = (scores: ConsolidatedScoreDto[]) =>
  scores.map(({ title, startDate, ...score }) => ({
    ...score,
    id: -1,
    source: '',
    pillars: [],
    titleDate: title,
    scoreDate: startDate,
  }));

/** The consolidated scores come first. */
export const getMergedScores = (
  dailyScores: DailyScoreDto[],
  consolidatedScores: ConsolidatedScoreDto[],
): DailyScoreDto[] => [...consolidatedScoreToDailyScore(consolidatedScores), ...dailyScores];
