import { z } from 'zod';
import { amount, figure, flag, optional, text } from '@/services/rest/fields';
import { listOf } from '@/services/rest/listOf';

const standing = optional(z.object({ key: optional(z.string()) }));
/** A score that is shown exactly as the service sends it. */
const score = optional(z.union([z.number(), z.string()]));

export const storeHubStrategy = z.object({
  id: z.number(),
  name: text,
  period: text,
  /** The periods, the current one first. Without any, the strategy shows its current scores. */
  periods: listOf(z.object({ period: text, baseDate: text })).catch([]),
  consolidationEnabled: flag,
  /** Null means that the strategy has no current data; an absent field doesn't mean that. */
  lastUpdated: z.string().nullish(),
  scoreAchieved: figure,
  scoreMax: figure,
  percentAchieved: figure,
  standing,
});

const scoreRange = z.object({
  totalPos: amount,
  standing: z.preprocess(
    (value) => value ?? {},
    z.object({ start: amount, end: amount, labelMobile: text }),
  ),
});
const range = z.preprocess((value) => value ?? {}, scoreRange);

/** How many points of sale lie in each range of scores. */
export const scoreRangesReport = z.object({
  totalPos: amount,
  perfectRange: range,
  warningRange: range,
  criticalRange: range,
});

const posRankingItem = z.object({
  id: z.number(),
  description: text,
  score,
  standingKey: optional(z.string()),
});

export const posRankingReport = z.object({
  best: listOf(posRankingItem),
  worst: listOf(posRankingItem),
});

const favoritePosScore = z.object({
  id: z.number(),
  name: text,
  scoreAchieved: score,
  standingKey: optional(z.string()),
  lastUpdated: z.string().nullish(),
});

export const storeHubStrategies = listOf(storeHubStrategy);
export const favoritePosScores = listOf(favoritePosScore);
export const storeHubRegions = listOf(z.object({ id: z.number(), name: text }));

export type StoreHubStrategy = z.infer<typeof storeHubStrategy>;
export type ScoreRange = z.infer<typeof scoreRange>;
export type ScoreRangesReport = z.infer<typeof scoreRangesReport>;
export type PosRankingItem = z.infer<typeof posRankingItem>;
export type PosRankingReport = z.infer<typeof posRankingReport>;
export type FavoritePosScore = z.infer<typeof favoritePosScore>;
export type StoreHubRegion = z.infer<typeof storeHubRegions>[number];
