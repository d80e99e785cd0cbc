import { z } from 'zod';
import { amount, text } from '@/services/rest/fields';
import { listOf } from '@/services/rest/listOf';

const examplePhoto = z.object({
  url: text,
  date: z.string().refine((date) => !Number.isNaN(Date.parse(date))),
  /** The shop's name. */
  pos: text,
});

/** How good the promoter's photos of one week were. */
export const dashDataRecord = z.object({
  badImages: amount,
  goodImages: amount,
  totalPos: amount,
  /** How many photos have each problem. */
  problems: listOf(z.object({ key: z.string(), count: z.number() })).catch([]),
  examples: listOf(z.object({ key: z.string(), example: examplePhoto })).catch([]),
});

const historyEntry = z.object({
  /** A day as "yyyy-MM-dd". */
  date: z.string().regex(/^\d+-\d+-\d+/),
  /** The share of good photos, from 0 to 1. */
  score: z.number(),
});

/** The scores of the past weeks. */
export const historyDataRecord = z.object({ history: listOf(historyEntry).catch([]) });

export type DashData = z.output<typeof dashDataRecord>;
export type PhotoProblem = DashData['problems'][number];
export type PhotoAlertExample = DashData['examples'][number];
export type HistoryData = z.output<typeof historyDataRecord>;
export type HistoryEntry = HistoryData['history'][number];

export interface Dashboard {
  dashData: DashData | null;
  historyData: HistoryData | null;
}
