import type { ResultItem } from '@/image_recognition/state/results/ResultItem';

/** The fields that say where a product stands, and how much of it. */
export type SizeField =
  | 'presenceShelf'
  | 'facing'
  | 'facingCm'
  | 'facingLinear'
  | 'presencePallet'
  | 'facingPallet'
  | 'facingCmPallet'
  | 'facingLinearPallet'
  | 'presenceTotal'
  | 'facingTotal'
  | 'facingCmTotal'
  | 'facingLinearTotal';

interface PriceEntry {
  item?: number | null;
}

/** The form's values, with the names from `ResultFormFields`. */
export interface ResultFormValues extends Pick<
  ResultItem,
  SizeField | 'assortmentStatus' | 'priceTagged'
> {
  /** The value of the chosen presence option. */
  status: string;
  /** The regular prices. */
  prices: PriceEntry[];
  /** The type of the price tag or of the promotion; an empty text for none. */
  priceTagType?: string;
  promotionalPrice?: number | null;
}
