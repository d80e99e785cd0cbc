import { shops } from '../shops';
import { consolidatedDays, getDay, getPeriod, getVisit } from './scoreDays';
import {
  consolidatePillars,
  getStanding,
  scorePillar,
  scorePillars,
  type Score,
} from './scorePillar';
import {
  getStrategyAtShop,
  scoredEmployees,
  standings,
  strategies,
  type Strategy,
} from './strategies';

/** A new shop, which nobody has answered a survey for. */
const SHOP_WITHOUT_SCORES = 8;

/** A shop's scores for one employee or, without an `employeeId`, for all. */
export function createScoreList(posId: number, employeeId: number | undefined) {
  const shop = shops.find(({ id }) => id === posId);
  const employees = scoredEmployees.filter(
    ({ id }) => employeeId === undefined || id === employeeId,
  );
  const scored =
    posId === SHOP_WITHOUT_SCORES
      ? []
      : strategies
          .filter(({ pillars }) => pillars[0])
          .map((strategy) => getStrategyAtShop(strategy, posId));
  const toScores = <Score>(
    list: Strategy[],
    score: (strategy: Strategy, employee: (typeof employees)[number]) => Score,
  ) => list.flatMap((strategy) => employees.map((employee) => score(strategy, employee)));

  return {
    pointsOfSale: shop
      ? [
          {
            id: shop.id,
            name: shop.name,
            scores: toScores(
              scored.filter(({ isOnlyConsolidated }) => !isOnlyConsolidated),
              createDailyScore,
            ),
            consolidatedScores: toScores(
              scored.filter(({ consolidationEnabled }) => consolidationEnabled),
              createConsolidatedScore,
            ),
          },
        ]
      : [],
    strategies: strategies.map(({ id, name, consolidationEnabled = false }) => ({
      id,
      name,
      hideOnMobile: false,
      consolidationEnabled,
      source: 'SURVEY',
    })),
    standings,
  };
}

type Employee = (typeof scoredEmployees)[number];

function createDailyScore(strategy: Strategy, employee: Employee) {
  const { daysBehind } = employee;
  return {
    ...describe(strategy, employee),
    ...withStandings(scorePillars(strategy.pillars, daysBehind)),
    scoreDate: getVisit(daysBehind),
    titleDate: strategy.consolidationEnabled ? getPeriod(daysBehind) : null,
    pillars: strategy.pillars.map((pillar, position) => ({
      id: pillar.id,
      name: pillar.name,
      index: position + 1,
      ...scorePillar(pillar, daysBehind),
    })),
  };
}

const createConsolidatedScore = (strategy: Strategy, employee: Employee) => ({
  ...describe(strategy, employee),
  ...withStandings(consolidatePillars(strategy.pillars, employee.daysBehind)),
  startDate: getDay(employee.daysBehind + consolidatedDays.length - 1),
  title: getPeriod(employee.daysBehind),
});

const describe = ({ id, hints = [] }: Strategy, employee: Employee) => ({
  index: strategies.findIndex((strategy) => strategy.id === id) + 1,
  strategyId: id,
  employeeId: employee.id,
  employeeName: employee.name,
  hints: hints.map((recommendation, position) => ({
    id: id * 100 + position,
    ruleId: id * 10 + position,
    scoreId: id * 1000 + employee.id,
    externalId: `hint-${id}-${position}`,
    recommendation,
  })),
});

const withStandings = (score: Score) => ({
  ...score,
  standingId: getStanding(score.achievedPercent).id,
  standingIdWithBonus:
    score.achievedPercentWithBonus === undefined
      ? null
      : getStanding(score.achievedPercentWithBonus).id,
});
