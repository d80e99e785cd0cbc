import type { ResultType, AssortmentStatus } from '@/image_recognition/state/enums/results';

/** The service says null where it doesn't know: neither true nor false, and not 0. */
type Known<Value> = Value | null;

/** A recognised product or grouping. It is never changed in place: a corrected copy replaces it. */
export interface ResultItem {
  /** Identifies the item in the list. */
  ean: string;
  name: string;
  type: Exclude<ResultType, 'GROUP'>;
  /** Belongs to the client's own portfolio, not to a competitor's. */
  own?: Known<boolean>;
  /** The value of the presence option that the promoter chose. */
  status?: string;
  presence?: Known<boolean>;
  presenceShelf?: Known<boolean>;
  presencePallet?: Known<boolean>;
  presenceTotal?: Known<boolean>;
  facing?: Known<number>;
  facingCm?: Known<number>;
  facingLinear?: Known<number>;
  facingPallet?: Known<number>;
  facingCmPallet?: Known<number>;
  facingLinearPallet?: Known<number>;
  facingTotal?: Known<number>;
  facingCmTotal?: Known<number>;
  facingLinearTotal?: Known<number>;
  prices?: number[];
  promotionalPrice?: number;
  priceTagType?: string;
  priceTagged?: boolean;
  assortmentStatus?: Known<AssortmentStatus>;
  /** When the promoter last corrected it, in milliseconds since the epoch. */
  lastUpdated?: number;
  categoryId?: Known<string>;
  categoryName?: Known<string>;
  brandId?: Known<string>;
  brandName?: Known<string>;
  superCategoryId?: Known<string>;
  superCategoryName?: Known<string>;
  lineId?: Known<string>;
  lineName?: Known<string>;
  /** In the grouped list only: its share of its top-level group, in percent. */
  aggregatedPercentage?: number;
}
