import type { ReactNode } from 'react';
import type { SurveyId } from '@/services/host/contract';

/** An alert about a product; the user answers it in a survey of the host. */
export interface AlertTag {
  title: string;
  /** The id of the host's survey. */
  mirvoId: SurveyId;
  category: string;
  icon: ReactNode;
}

/** The alerts of each product, by the product's id in the host, written as a text. */
export type AlertTagsMap = ReadonlyMap<string, AlertTag[]>;
