import { useNavigation } from '@react-navigation/native';
import type { SelloutId } from '@/sellout/api/selloutRecords';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';

export interface ProductDetailParams {
  mixId: SelloutId;
  lastExtractionTime?: string;
  /** The shop whose alerts are shown; without it, the shop where the user is checked in. */
  posId?: SelloutId;
}

export function useOpenProductDetail() {
  const navigation = useNavigation();
  return (params: ProductDetailParams) =>
    navigation.navigate(NavigationRoutes.SELLOUT_PRODUCT_DETAIL_SCREEN, params);
}
