import { z } from 'zod';
import { standingDto } from '@/perfect_store/api/records/ScoreListDto';
import { amount, optional, text } from '@/services/rest/fields';
import { listOf } from '@/services/rest/listOf';

const consolidatedPillar = z.object({
  id: z.number(),
  name: text,
  index: optional(z.number()),
  achievedScore: amount,
  maxScore: amount,
  achievedPercent: amount,
  standingId: optional(z.number()),
  formula: optional(z.object({ title: text, description: text })),
});

/** One strategy over its consolidation period. */
export const consolidatedStrategyDto = z.object({
  strategyId: z.number(),
  /** The consolidation's heading, such as its period. */
  title: text,
  pointOfSaleId: z.number(),
  achievedScore: amount,
  maxScore: amount,
  achievedPercent: amount,
  standingId: optional(z.number()),
  standings: listOf(standingDto),
  pillars: listOf(consolidatedPillar),
});

export type ConsolidatedStrategyDto = z.infer<typeof consolidatedStrategyDto>;
export type ConsolidatedPillarDto = z.infer<typeof consolidatedPillar>;
