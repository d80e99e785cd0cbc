import type { ReactNode } from 'react';
import type { SurveyId } from '@/services/host/contract';

/** An alert about a product; the host's survey answers it. */
export interface AlertTag {
  title: string;
  /** The host's survey. */
  mirvoId: SurveyId;
  category: string;
  icon: ReactNode;
}

/** The alerts of each product, by the text of the product's id in the host. */
export type AlertTagsMap = ReadonlyMap<string, AlertTag[]>;
