import type { ScorePillarDto } from '@/perfect_store/api/records/ScoreListDto';
import { toFixedIfNecessary } from '@/perfect_store/scores/formatScore';
import type { StrategyPillar } from '@/perfect_store/strategyDetails/data/StrategyPillar';

export function parsePillar(pillar: ScorePillarDto): StrategyPillar {
  const { id, name, bonus, achievedScore, achievedPercent, maxScore } = pillar;
  const withBonus = bonus ? pillar : undefined;
  const bonusScore = pillar.bonusScoreAchieved ?? 0;
  return {
    id,
    label: name,
    bonus,
    score: {
      top: toFixedIfNecessary(withBonus?.achievedScoreWithBonus ?? achievedScore),
      bottom: toFixedIfNecessary(maxScore),
      percent: withBonus?.achievedPercentWithBonus ?? achievedPercent,
      breakdown: {
        baseScore: toFixedIfNecessary(achievedScore),
        bonusScore: toFixedIfNecessary(bonusScore),
        hasScoredBonus: bonusScore > 0,
      },
    },
  };
}
