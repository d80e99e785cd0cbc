import { createContext } from 'react';
import type { UseFormReturn } from 'react-hook-form';

export interface PosListingHomeForm {
  /** Empty, or the value of a sort criterion. */
  order: string;
}

export type PosListingHome = Pick<
  UseFormReturn<PosListingHomeForm>,
  'control' | 'getValues' | 'setValue'
>;

/** The chosen order, which the list takes from the filter screen only. Read within its provider. */
export const POSListingHomeContext = createContext({} as PosListingHome);
