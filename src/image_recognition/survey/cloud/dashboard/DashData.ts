import { z } from 'zod';
import { amount, text } from '@/services/rest/fields';
import { listOf } from '@/services/rest/listOf';

const examplePhoto = z.object({
  url: text,
  date: z.string().refine((date) => !Number.isNaN(Date.parse(date))),
  /** The shop, as the cloud names it. */
  pos: text,
});

/** How the promoter's photos of one week fared. */
export const dashDataRecord = z.object({
  badImages: amount,
  goodImages: amount,
  totalPos: amount,
  /** How many photos have each problem. */
  problems: listOf(z.object({ key: z.string(), count: z.number() })).catch([]),
  examples: listOf(z.object({ key: z.string(), example: examplePhoto })).catch([]),
});

const historyEntry = z.object({
  /** "yyyy-MM-dd". */
  date: z.string().regex(/^\d+-\d+-\d+/),
  /** The share of good photos, from 0 to 1. */
  score: z.number(),
});

/** The weeks so far. */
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
