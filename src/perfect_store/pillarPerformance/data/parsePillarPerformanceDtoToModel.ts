import type { PillarPerformanceDto } from '@/perfect_store/api/records/PillarPerformanceDto';
import { filterByLosses } from '@/perfect_store/pillarPerformance/data/filterByLosses';
import { parseCriteriaToModel } from '@/perfect_store/pillarPerformance/data/parseCriteriaToModel';
import type { PillarPerformanceModel } from '@/perfect_store/pillarPerformance/data/PillarPerformanceModel';
import { createScoreStatusLabel } from '@/perfect_store/scores/standings/createScoreStatusLabel';
import { ScoreStatusTypes } from '@/perfect_store/scores/standings/ScoreStatusTypes';
import { orderPerfectStoreStrategies } from '@/perfect_store/strategies/orderPerfectStoreStrategies';
import { Color } from '@/ui/theme/Color';

export const parsePillarPerformanceDtoToModel = (
  pillars: PillarPerformanceDto[],
  previousPillars: PillarPerformanceModel[],
): PillarPerformanceModel[] =>
  orderPerfectStoreStrategies([...pillars]).map((pillar, position) =>
    parsePillarPerformance(pillar, position, previousPillars.at(position)),
  );

/** The scores of a single day lack days and formula: both are kept from what was shown before. */
export function parsePillarPerformance(
  pillar: PillarPerformanceDto,
  position: number,
  previousPillar?: PillarPerformanceModel,
): PillarPerformanceModel {
  const { id, name, daysOfConsolidation, bonusScoreAchieved = 0 } = pillar;
  const withBonus = pillar.bonus ? pillar : undefined;
  const standing = withBonus?.standingWithBonus ?? pillar.standing;
  const criterias = orderPerfectStoreStrategies([...pillar.criterias]);

  return {
    key: name,
    index: position,
    id,
    title: name,
    reachedTarget: pillar.reachedTarget,
    reported: pillar.reported,
    isConsolidated: pillar.isConsolidated,
    isAssortmentGrouped: pillar.isAssortmentGrouped,
    bonus: pillar.bonus,
    score: {
      percent: Number(withBonus?.achievedPercentWithBonus ?? pillar.achievedPercent),
      top: String(withBonus?.achievedScoreWithBonus ?? pillar.achievedScore),
      bottom: String(pillar.maxScore),
      status: {
        color: getScoreColor(standing),
        label: createScoreStatusLabel(standing),
        labelMobile: '',
      },
      breakdown: {
        baseScore: String(pillar.achievedScore),
        bonusScore: String(bonusScoreAchieved),
        hasScoredBonus: Number(bonusScoreAchieved) > 0,
      },
    },
    criterias: {
      losses: criterias.map((criteria) => parseCriteriaToModel(criteria, filterByLosses)),
      all: criterias.map((criteria) => parseCriteriaToModel(criteria)),
    },
    formula: pillar.formula ?? previousPillar?.formula,
    daysOfConsolidation:
      daysOfConsolidation.length > 0
        ? daysOfConsolidation
        : (previousPillar?.daysOfConsolidation ?? []),
  };
}

function getScoreColor(standing?: string): string {
  if (standing === ScoreStatusTypes.CRITICAL) return Color.RED_600;
  return standing === ScoreStatusTypes.WARNING ? Color.YELLOW_400 : Color.GREEN_500;
}
