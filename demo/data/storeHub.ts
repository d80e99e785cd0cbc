import { getDay, getVisit } from './perfectStore/scoreDays';
import {
  consolidatePillars,
  getStanding,
  includeBonus,
  scorePillars,
} from './perfectStore/scorePillar';
import { getStrategyAtShop, standings, strategies, type Strategy } from './perfectStore/strategies';
import { shops } from './shops';

/** The filter and the day of a manager's request. */
export interface HubQuestion {
  /** The regions to include; empty for all. */
  regionIds: number[];
  isMyTeam: boolean;
  daysAgo: number;
}

/** A new shop, which nobody has answered a survey for. */
const SHOP_WITHOUT_SCORES = 8;
const RANKING_LENGTH = 5;
/** The periods to choose from, the current one first. */
const PERIODS = [0, 30, 60];

/** The strategies that managers see. Regional ones exist only in the first shop's region. */
const hubStrategies = [
  { id: 9, isRegional: false },
  { id: 12, isRegional: false },
  { id: 30, isRegional: false },
  { id: 18, isRegional: true },
  { id: 24, isRegional: true },
];

export const regions = [
  ...new Map(shops.map(({ regionalId, regionalName }) => [regionalId, regionalName])),
].map(([id, name]) => ({ id, name }));

export const findHubStrategies = ({ regionIds }: HubQuestion): Strategy[] =>
  hubStrategies
    .filter(
      ({ isRegional }) =>
        !isRegional || regionIds.length === 0 || regionIds.includes(shops[0].regionalId ?? 0),
    )
    .map(({ id }) => strategies.find((strategy) => strategy.id === id)!);

const formatPeriod = (daysAgo: number): string => getDay(daysAgo).split('-').reverse().join('/');

function scoreShop(strategy: Strategy, posId: number, daysAgo: number) {
  const { pillars } = getStrategyAtShop(strategy, posId);
  if (pillars.length === 0 || posId === SHOP_WITHOUT_SCORES) return undefined;
  const score = strategy.consolidationEnabled
    ? consolidatePillars(pillars, daysAgo)
    : includeBonus(scorePillars(pillars, daysAgo));
  return { ...score, standing: getStanding(score.achievedPercent).name };
}

function scoreShops(strategy: Strategy, { regionIds, isMyTeam, daysAgo }: HubQuestion) {
  return shops
    .filter(({ regionalId = 0 }) => regionIds.length === 0 || regionIds.includes(regionalId ?? 0))
    .filter(({ id }) => !isMyTeam || id % 2 === 1)
    .flatMap(({ id, name }) => {
      const score = scoreShop(strategy, id, daysAgo);
      return score ? [{ id, name, ...score }] : [];
    });
}

const average = (values: number[]): number =>
  Math.round((10 * values.reduce((sum, value) => sum + value, 0)) / (values.length || 1)) / 10;

export function createHubStrategy(strategy: Strategy, question: HubQuestion) {
  const scores = scoreShops(strategy, question);
  const percentAchieved = average(scores.map(({ achievedPercent }) => achievedPercent));
  return {
    id: strategy.id,
    name: strategy.name,
    period: formatPeriod(question.daysAgo),
    periods: PERIODS.map((daysAgo) => ({
      period: formatPeriod(daysAgo),
      baseDate: getDay(daysAgo),
    })),
    consolidationEnabled: strategy.consolidationEnabled ?? false,
    lastUpdated: scores.length > 0 ? getVisit(question.daysAgo) : null,
    scoreAchieved: average(scores.map(({ achievedScore }) => achievedScore)),
    scoreMax: scores.at(0)?.maxScore ?? 0,
    percentAchieved,
    standing: { key: getStanding(percentAchieved).name },
  };
}

export function createScoreRanges(strategy: Strategy, question: HubQuestion) {
  const scores = scoreShops(strategy, question);
  const [criticalRange, warningRange, perfectRange] = standings.map(({ name, start, end }) => ({
    totalPos: scores.filter(({ standing }) => standing === name).length,
    standing: { start, end, labelMobile: name },
  }));
  return { totalPos: scores.length, perfectRange, warningRange, criticalRange };
}

export function createRanking(strategy: Strategy, question: HubQuestion) {
  const ranking = scoreShops(strategy, question)
    .sort((one, other) => other.achievedPercent - one.achievedPercent)
    .map(({ id, name, achievedPercent, standing }) => ({
      id,
      description: name,
      score: Math.round(achievedPercent),
      standingKey: standing,
    }));
  return {
    best: ranking.slice(0, RANKING_LENGTH),
    worst: ranking.slice(-RANKING_LENGTH).reverse(),
  };
}

export const createPosScores = (strategy: Strategy, posIds: number[], { daysAgo }: HubQuestion) =>
  shops
    .filter(({ id }) => posIds.includes(id))
    .map(({ id, name }) => {
      const score = scoreShop(strategy, id, daysAgo);
      return {
        id,
        name,
        scoreAchieved: Math.round(score?.achievedPercent ?? 0),
        standingKey: score?.standing,
        lastUpdated: score ? getVisit(daysAgo) : null,
      };
    });
