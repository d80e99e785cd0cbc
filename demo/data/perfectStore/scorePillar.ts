import { consolidatedDays } from './scoreDays';
import { standings, type Condition, type Pillar } from './strategies';

export interface Score {
  achievedScore: number;
  maxScore: number;
  achievedPercent: number;
  bonus: boolean;
  /** The bonus; absent, like the next two fields, when the pillar has none. */
  bonusScoreAchieved?: number;
  achievedScoreWithBonus?: number;
  achievedPercentWithBonus?: number;
}

const sum = (values: number[]): number => values.reduce((total, value) => total + value, 0);
const toPercent = (achieved: number, most: number): number =>
  most > 0 ? Math.round((achieved / most) * 10_000) / 100 : 0;

export const isFulfilled = ({ fulfilledSince = -1 }: Condition, daysAgo: number): boolean =>
  fulfilledSince >= daysAgo;

export function getStanding(percent: number) {
  return standings.findLast(({ start }) => percent >= start) ?? standings[0];
}

export function scoreConditions(conditions: Condition[], daysAgo: number) {
  const maxScore = sum(conditions.map(({ points }) => points));
  const achievedScore = sum(
    conditions.map((condition) => (isFulfilled(condition, daysAgo) ? condition.points : 0)),
  );
  const achievedPercent = toPercent(achievedScore, maxScore);
  return { achievedScore, maxScore, achievedPercent, bonus: false };
}

/** A pillar's score as it was `daysAgo` days ago. */
export function scorePillar({ criteria, bonusPoints }: Pillar, daysAgo: number): Score {
  const score = scoreConditions(
    criteria.flatMap(({ conditions }) => conditions),
    daysAgo,
  );
  if (bonusPoints === undefined) return { ...score, bonus: false };
  const bonus = score.achievedScore === score.maxScore ? bonusPoints : 0;
  return { ...score, bonus: true, ...addBonus(score, bonus) };
}

export function scorePillars(pillars: Pillar[], daysAgo: number): Score {
  const scores = pillars.map((pillar) => scorePillar(pillar, daysAgo));
  const achievedScore = sum(scores.map((score) => score.achievedScore));
  const maxScore = sum(scores.map((score) => score.maxScore));
  const score = { achievedScore, maxScore, achievedPercent: toPercent(achievedScore, maxScore) };
  const withBonus = scores.filter(({ bonus }) => bonus);
  if (withBonus.length === 0) return { ...score, bonus: false };
  const bonus = sum(withBonus.map(({ bonusScoreAchieved = 0 }) => bonusScoreAchieved));
  return { ...score, bonus: true, ...addBonus(score, bonus) };
}

function addBonus(score: { achievedScore: number; maxScore: number }, bonus: number) {
  const achieved = score.achievedScore + bonus;
  return {
    bonusScoreAchieved: bonus,
    achievedScoreWithBonus: achieved,
    achievedPercentWithBonus: toPercent(achieved, score.maxScore),
  };
}

/** Adds the bonus to the score itself, for answers without separate fields for the bonus. */
export const includeBonus = (score: Score): Score => ({
  achievedScore: score.achievedScoreWithBonus ?? score.achievedScore,
  maxScore: score.maxScore,
  achievedPercent: score.achievedPercentWithBonus ?? score.achievedPercent,
  bonus: false,
});

/** The average score of the period that ended `daysAgo` days ago. */
export function consolidatePillars(pillars: Pillar[], daysAgo: number): Score {
  const days = consolidatedDays.map((day) => scorePillars(pillars, daysAgo + day));
  const achievedScore = sum(days.map((day) => day.achievedScore)) / days.length;
  const { maxScore } = days[0];
  const achievedPercent = toPercent(achievedScore, maxScore);
  return { achievedScore, maxScore, achievedPercent, bonus: false };
}
