import { consolidatedDays, getDay, getPeriod, getVisit } from './scoreDays';
import { consolidatePillars, getStanding, includeBonus, scorePillars } from './scorePillar';
import { standings, type Strategy } from './strategies';

const formula = {
  title: 'AVERAGE OF THE DAYS',
  description: 'The score is the average of all days of the period.',
};

export function createConsolidation(strategy: Strategy, posId: number, daysAgo: number) {
  const score = consolidatePillars(strategy.pillars, daysAgo);
  return {
    strategyId: strategy.id,
    title: getPeriod(daysAgo),
    pointOfSaleId: posId,
    ...score,
    standingId: getStanding(score.achievedPercent).id,
    standings,
    pillars: strategy.pillars.map((pillar, position) => {
      const pillarScore = consolidatePillars([pillar], daysAgo);
      return {
        id: pillar.id,
        name: pillar.name,
        index: position + 1,
        ...pillarScore,
        standingId: getStanding(pillarScore.achievedPercent).id,
        formula,
      };
    }),
  };
}

/** How many days ago the shop was visited. */
const EARLIER_VISITS = [0, 7, 14, 28, 60, 120, 400];

/** The history in reverse order, because the real score engine doesn't sort it either. */
export function createHistory(strategy: Strategy, posId: number, daysBehind: number) {
  const days = strategy.isOnlyConsolidated ? [] : EARLIER_VISITS;
  return {
    strategyId: strategy.id,
    pointOfSaleId: posId,
    scores: [
      ...days.map((day) => ({
        ...rate(includeBonus(scorePillars(strategy.pillars, daysBehind + day))),
        scoreDate: getVisit(daysBehind + day),
        consolidatedDateRange: null,
        isConsolidated: false,
      })),
      ...(strategy.consolidationEnabled ? [0, 30] : []).map((day) => ({
        ...rate(consolidatePillars(strategy.pillars, daysBehind + day)),
        scoreDate: getVisit(daysBehind + day),
        consolidatedDateRange: {
          start: getDay(daysBehind + day + consolidatedDays.length - 1),
          end: getDay(daysBehind + day),
        },
        isConsolidated: true,
      })),
    ].reverse(),
    standings,
  };
}

const rate = <Score extends { achievedPercent: number }>(score: Score) => ({
  ...score,
  standingId: getStanding(score.achievedPercent).id,
});
