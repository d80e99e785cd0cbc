import type { ResultType, AssortmentStatus } from '@/image_recognition/state/enums/results';

/** A recognised product or grouping. It is never changed in place: a corrected copy replaces it. */
export interface ResultItem {
  /** Identifies the item in the list. */
  ean: string;
  name: string;
  type: Exclude<ResultType, 'GROUP'>;
  /** The value of the presence option that the promoter chose. */
  status?: string;
  presence?: boolean;
  presenceShelf?: boolean;
  presencePallet?: boolean;
  presenceTotal?: boolean;
  facing?: number;
  facingCm?: number;
  facingLinear?: number;
  facingPallet?: number;
  facingCmPallet?: number;
  facingLinearPallet?: number;
  facingTotal?: number;
  facingCmTotal?: number;
  facingLinearTotal?: number;
  prices?: number[];
  promotionalPrice?: number;
  priceTagType?: string;
  priceTagged?: boolean;
  assortmentStatus?: AssortmentStatus;
  /** When the promoter last corrected it, in milliseconds since the epoch. */
  lastUpdated?: number;
  categoryId?: string;
  categoryName?: string;
  brandId?: string;
  brandName?: string;
  superCategoryId?: string;
  superCategoryName?: string;
  lineId?: string;
  lineName?: string;
  /** In the grouped list only: its share of its top-level group, in percent. */
  aggregatedPercentage?: number;
}
