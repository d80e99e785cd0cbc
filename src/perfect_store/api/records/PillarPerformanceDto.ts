import { z } from 'zod';
import { figure, flag, id, optional, text } from '@/services/rest/fields';
import { listOf } from '@/services/rest/listOf';

const place = figure.transform(Number);
/** Lost points; "0" when none were lost. */
const loss = text.transform((points) => points || '0');

/** When none of a part's entries can be read, the pillar shows without them. */
const partsOf = <Part extends z.ZodType>(part: Part) => listOf(part).catch([]);

const condition = z.object({
  index: place,
  name: text,
  achievedScore: figure,
  maxScore: figure,
  unachievedScore: loss,
  scored: flag,
  reported: flag,
  reachedTarget: flag,
  expectedValue: text,
  actualValue: text,
});

/** One day of a criterion that is consolidated as an average. */
const consolidationSummary = z.object({
  index: place,
  id: figure,
  name: text,
  reported: flag,
  scored: flag,
  compound: flag,
  achievedPercent: figure,
  scoreAchieved: figure,
  scoreMax: figure,
  unachievedScore: loss,
  execution_base_date: text,
  reachedTarget: optional(z.boolean()),
});

/** A group of products within a compound criterion. */
const groupedAssortment = z.object({
  index: place,
  name: text,
  achievedScore: figure,
  maxScore: figure,
  unachievedScore: loss,
  reachedTarget: flag,
  scored: flag,
  reported: flag,
  conditions: partsOf(condition),
});

const criteria = z.object({
  id,
  index: place,
  name: text,
  achievedScore: figure,
  maxScore: figure,
  unachievedScore: loss,
  reachedTarget: flag,
  reported: flag,
  compound: flag,
  conditions: partsOf(condition),
  consolidationSummaryCriterias: partsOf(consolidationSummary),
  groupedAssortmentConditions: optional(partsOf(groupedAssortment)),
});

/** A request without a date would fail. */
const day = z.string().min(1);

const pillarPerformance = z.object({
  id,
  /** The pillar's place within its strategy. */
  index: place,
  name: text,
  reachedTarget: flag,
  reported: flag,
  bonus: flag,
  isConsolidated: flag,
  isAssortmentGrouped: flag,
  achievedScore: figure,
  achievedScoreWithBonus: optional(z.union([z.number(), z.string()])),
  achievedPercent: figure,
  achievedPercentWithBonus: optional(z.union([z.number(), z.string()])),
  maxScore: figure,
  /** One of `ScoreStatusTypes`. */
  standing: optional(z.string()),
  standingWithBonus: optional(z.string()),
  bonusScoreAchieved: optional(z.union([z.number(), z.string()])),
  criterias: partsOf(criteria),
  formula: optional(z.object({ title: text, description: text, isAverage: flag })),
  /** A request for one of these days names its base date. */
  daysOfConsolidation: partsOf(z.object({ baseDate: day, displayDate: day })),
});

/** Every pillar of a strategy on one date; an empty answer has none. */
export const pillarPerformanceDtos = listOf(pillarPerformance);

export type PillarPerformanceDto = z.infer<typeof pillarPerformance>;
export type CriteriaDto = z.infer<typeof criteria>;
export type ConditionDto = z.infer<typeof condition>;
export type ConsolidationSummaryDto = z.infer<typeof consolidationSummary>;
export type GroupedAssortmentDto = z.infer<typeof groupedAssortment>;
