import { type RouteProp, useRoute } from '@react-navigation/native';
import type { PosListingFilterParams } from '@/point_of_sale/listing/PosListingFilterParams';

type PosListingRoute = RouteProp<{ posListing: PosListingFilterParams | undefined }, 'posListing'>;

/** The filter that the current screen of the list was opened with. */
export const usePosListingParams = (): PosListingFilterParams | undefined =>
  useRoute<PosListingRoute>().params;
