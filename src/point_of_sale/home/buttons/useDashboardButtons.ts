import { useAccessProfile } from '@/point_of_sale/home/state/useAccessProfile';
import { AccessProfileConfig } from '@/services/flags/AccessProfileConfig';
import {
  ASSORTMENT_INFO_ENABLED,
  LAST_VISIT_INFORMATION_ENABLED,
  ONE_CLICK_ENABLED,
  SELLOUT_MASTER_ENABLED,
  SELLOUT_PRODUCTS_ENABLE,
} from '@/services/flags/flags';
import { useConfig } from '@/ui/hooks/useConfig';

/** Which buttons of a shop's home are switched on for the user. */
export function useDashboardButtons() {
  const isSelloutActive = useConfig(SELLOUT_MASTER_ENABLED, false);
  const areProductsActive = useConfig(SELLOUT_PRODUCTS_ENABLE, true);
  return {
    isLibraryActive: true,
    isTaskHistoryActive: useAccessProfile(AccessProfileConfig.POS_ITINERARY_INFORMATION),
    isLastVisitActive: useConfig(LAST_VISIT_INFORMATION_ENABLED, false),
    isAgreementsActive: useAccessProfile(AccessProfileConfig.FEATURE_COMMERCIAL_AGREEMENTS),
    isAssortmentActive: useConfig(ASSORTMENT_INFO_ENABLED, false),
    isOneLoginActive: useConfig(ONE_CLICK_ENABLED, false),
    isProductsActive: isSelloutActive && areProductsActive,
  };
}
