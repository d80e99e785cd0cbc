import type { Product } from '@/image_recognition/survey/graphql/documents/PRODUCT_FIELDS';

/** What the service recognised on the photos of a survey item. */
export interface SurveyProcessResult {
  totalProducts?: number | null;
  /** The addresses of the photos. */
  images?: (string | null)[] | null;
  products?: (Product | null)[] | null;
  /** Settings of the assortment, which the service calls "mix". */
  config?: {
    mix?: boolean | null;
    canEditMix?: boolean | null;
    optionalMix?: boolean | null;
  } | null;
}
