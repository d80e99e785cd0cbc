import type { ResultType } from '@/image_recognition/state/enums/results';
import type { ResultItem } from '@/image_recognition/state/results/ResultItem';

export interface ResultGroup {
  id: string;
  name: string;
  /** From 1 for the top level. */
  level: number;
  type: typeof ResultType.GROUP;
  /** What the level groups by, such as "Brand". */
  label: string;
  /** The groups of the next level, or the last level's items. */
  children: ResultNode[];
  aggregatedValue: number;
  /** A top-level group's share of all; a deeper one's share of its top-level group. */
  aggregatedPercentage: number;
}

export type ResultNode = ResultGroup | ResultItem;
