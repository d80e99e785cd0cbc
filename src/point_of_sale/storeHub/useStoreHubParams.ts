import { type RouteProp, useRoute } from '@react-navigation/native';
import type { StoreHubParams } from '@/point_of_sale/storeHub/StoreHubParams';

type StoreHubRoute = RouteProp<{ storeHub: StoreHubParams | undefined }, 'storeHub'>;

export const useStoreHubParams = (): StoreHubParams => useRoute<StoreHubRoute>().params ?? {};
