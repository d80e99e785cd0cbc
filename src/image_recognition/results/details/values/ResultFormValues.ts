import type { ResultItem } from '@/image_recognition/state/results/ResultItem';

/** Whether a product stands somewhere, and how much of it. */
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

/** What the promoter corrects; named as in `ResultFormFields`. */
export interface ResultFormValues extends Pick<
  ResultItem,
  SizeField | 'assortmentStatus' | 'priceTagged'
> {
  /** The value of the chosen presence option. */
  status: string;
  /** The regular ones. */
  prices: PriceEntry[];
  /** Of the tag, or of the promotion; empty for none. */
  priceTagType?: string;
  promotionalPrice?: number | null;
}
