import { z } from 'zod';
import { amount, figure, flag, id, number, optional, text } from '@/services/rest/fields';
import { listOf } from '@/services/rest/listOf';

const standing = z.object({
  id: z.number(),
  /** "Critical", "Warning" or "Perfect" for the three known kinds. */
  name: text,
  labelMobile: optional(z.string()),
  color: text,
  start: amount,
  end: amount,
});

const hint = z.object({
  id,
  ruleId: figure,
  scoreId: figure,
  externalId: figure,
  recommendation: text,
});

const scorePillar = z.object({
  id: z.number(),
  name: text,
  index: optional(z.number()),
  bonus: flag,
  achievedScore: amount,
  achievedPercent: amount,
  maxScore: amount,
  achievedScoreWithBonus: optional(number),
  achievedPercentWithBonus: optional(number),
  bonusScoreAchieved: optional(number),
});

const score = z.object({
  /** The score's place in the list. */
  index: optional(z.number()),
  strategyId: z.number(),
  employeeId: z.number(),
  employeeName: text,
  /** The strategy carries a bonus part. */
  bonus: flag,
  achievedScore: amount,
  achievedPercent: amount,
  maxScore: amount,
  standingId: optional(z.number()),
  bonusScoreAchieved: optional(number),
  achievedScoreWithBonus: optional(number),
  achievedPercentWithBonus: optional(number),
  standingIdWithBonus: optional(z.number()),
  /** When none of its hints can be read, a score shows without them. */
  hints: listOf(hint).catch([]),
});

const dailyScore = score.extend({
  scoreDate: text,
  /** The period, if the strategy is consolidated. */
  titleDate: optional(z.string()),
  /** When none of its pillars can be read, a score shows without them. */
  pillars: listOf(scorePillar).catch([]),
});

const consolidatedScore = score.extend({
  /** The first day of the period. */
  startDate: text,
  title: text,
});

const pointOfSaleScore = z.object({
  id: z.number(),
  name: text,
  scores: listOf(dailyScore),
  /** When none of them can be read, the daily scores still show. */
  consolidatedScores: listOf(consolidatedScore).catch([]),
});

const strategy = z.object({
  id: z.number(),
  name: text,
  hideOnMobile: flag,
  consolidationEnabled: flag,
  source: text,
});

/** The scores of a shop, with the strategies and standings that they name. */
export const scoreListDto = z.object({
  pointsOfSale: listOf(pointOfSaleScore),
  strategies: listOf(strategy),
  standings: listOf(standing),
});

export const standingDto = standing;

export type ScoreListDto = z.infer<typeof scoreListDto>;
export type PointOfSaleScoreDto = z.infer<typeof pointOfSaleScore>;
export type StrategyDto = z.infer<typeof strategy>;
export type StandingDto = z.infer<typeof standing>;
export type DailyScoreDto = z.infer<typeof dailyScore>;
export type ConsolidatedScoreDto = z.infer<typeof consolidatedScore>;
export type ScorePillarDto = z.infer<typeof scorePillar>;
export type HintDto = z.infer<typeof hint>;
