import { parseISO, format } from 'date-fns';
import { consolidatedDays, getDay } from './scoreDays';
import {
  consolidatePillars,
  getStanding,
  isFulfilled,
  scoreConditions,
  scorePillar,
} from './scorePillar';
import type { Condition, Criterion, Strategy } from './strategies';

/** All pillars of a strategy with their criteria, for one day or for the consolidated period. */
export function createPillarPerformance(strategy: Strategy, daysAgo: number, forceDaily: boolean) {
  const isConsolidated = Boolean(strategy.consolidationEnabled) && !forceDaily;
  return strategy.pillars.map((pillar, position) => {
    const score = isConsolidated
      ? consolidatePillars([pillar], daysAgo)
      : scorePillar(pillar, daysAgo);
    const withBonus = score.achievedPercentWithBonus;
    return {
      ...score,
      id: pillar.id,
      // The real engine's indexes have gaps, too.
      index: (position + 1) * 3,
      name: pillar.name,
      reported: true,
      reachedTarget: score.achievedScore === score.maxScore,
      isConsolidated,
      isAssortmentGrouped: pillar.criteria.some(isCompound),
      standing: getStanding(score.achievedPercent).name,
      standingWithBonus: withBonus === undefined ? null : getStanding(withBonus).name,
      criterias: pillar.criteria.map((criterion, place) => ({
        ...createCriterion(criterion, daysAgo, isConsolidated),
        index: place + 1,
      })),
      formula: isConsolidated
        ? {
            title: 'AVERAGE OF THE DAYS',
            description: 'The score is the average of all days of the period.',
            isAverage: true,
          }
        : null,
      daysOfConsolidation: isConsolidated
        ? consolidatedDays.map((day) => ({
            baseDate: getDay(daysAgo + day),
            displayDate: format(parseISO(getDay(daysAgo + day)), 'dd/MM/yyyy'),
          }))
        : [],
    };
  });
}

const isCompound = ({ conditions }: Criterion): boolean => conditions.some(({ group }) => group);

function createCriterion(criterion: Criterion, daysAgo: number, isConsolidated: boolean) {
  const compound = isCompound(criterion);
  const groups = [...new Set(criterion.conditions.map(({ group }) => group))];
  return {
    id: criterion.id,
    name: criterion.name,
    reported: true,
    compound,
    ...count(criterion.conditions, daysAgo),
    conditions: createConditions(criterion.conditions, daysAgo),
    consolidationSummaryCriterias: (isConsolidated ? consolidatedDays : []).map((day) => {
      const { achievedScore, maxScore, ...summary } = count(criterion.conditions, daysAgo + day);
      return {
        ...summary,
        index: day + 1,
        id: criterion.id,
        name: criterion.name,
        reported: true,
        scored: achievedScore > 0,
        compound,
        achievedPercent: (achievedScore / maxScore) * 100,
        scoreAchieved: achievedScore,
        scoreMax: maxScore,
        execution_base_date: getDay(daysAgo + day),
      };
    }),
    groupedAssortmentConditions: compound
      ? groups.map((name, position) => {
          const conditions = criterion.conditions.filter(({ group }) => group === name);
          const score = count(conditions, daysAgo);
          return {
            ...score,
            index: position + 1,
            name: name ?? 'Others',
            scored: score.achievedScore > 0,
            reported: true,
            conditions: createConditions(conditions, daysAgo),
          };
        })
      : null,
  };
}

function count(conditions: Condition[], daysAgo: number) {
  const { achievedScore, maxScore } = scoreConditions(conditions, daysAgo);
  return {
    achievedScore,
    maxScore,
    unachievedScore: String(maxScore - achievedScore),
    reachedTarget: achievedScore === maxScore,
  };
}

const createConditions = (conditions: Condition[], daysAgo: number) =>
  conditions.map((condition, position) => {
    const isMet = isFulfilled(condition, daysAgo);
    return {
      ...count([condition], daysAgo),
      index: position + 1,
      name: condition.name,
      scored: isMet,
      reported: true,
      expectedValue: condition.expected,
      actualValue: isMet ? condition.actual : (condition.before ?? condition.actual),
    };
  });
