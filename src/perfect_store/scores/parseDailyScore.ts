import type { DailyScoreDto, StandingDto } from '@/perfect_store/api/records/ScoreListDto';
import { toFixedIfNecessary } from '@/perfect_store/scores/formatScore';
import { parseStanding } from '@/perfect_store/scores/standingRanges';
import { createScoreStatusLabel } from '@/perfect_store/scores/standings/createScoreStatusLabel';
import type { StrategyScore } from '@/perfect_store/scores/StrategyScore';

type ScoreFields = Omit<DailyScoreDto, 'scoreDate' | 'titleDate' | 'pillars'>;

/** If the strategy has a bonus, points, percentage and standing include the bonus. */
export function parseDailyScore(score: ScoreFields, standings: StandingDto[]): StrategyScore {
  const withBonus = score.bonus ? score : undefined;
  const bonusScore = score.bonusScoreAchieved ?? 0;
  const baseStanding = parseStanding(score.standingId, standings);
  const standing =
    withBonus?.standingIdWithBonus === undefined
      ? baseStanding
      : parseStanding(withBonus.standingIdWithBonus, standings);

  return {
    status: {
      color: standing.color,
      label: createScoreStatusLabel(standing.name),
      labelMobile: standing.labelMobile,
    },
    top: toFixedIfNecessary(withBonus?.achievedScoreWithBonus ?? score.achievedScore),
    bottom: toFixedIfNecessary(score.maxScore),
    percent: withBonus?.achievedPercentWithBonus ?? score.achievedPercent,
    hints: score.hints,
    breakdown: {
      baseScore: toFixedIfNecessary(score.achievedScore),
      baseScoreStatusColor: baseStanding.color,
      bonusScore: toFixedIfNecessary(bonusScore),
      hasScoredBonus: bonusScore > 0,
    },
  };
}
