import { serviceUrl } from '@/platform/network/serviceUrl';
import { settings } from '@/platform/settings';

/** Services outside the tenant's host. Getters, since a host may set the addresses at start. */
export const BaseURL = {
  get COMMERCIAL_AGREEMENTS() {
    return serviceUrl('http', settings.commercialAgreementsUrl);
  },
  get SELLOUT_BASE_URL() {
    return serviceUrl('http', settings.selloutUrl);
  },
  get SELLOUT_PRAVINTH_BASE_URL() {
    return serviceUrl('http', settings.selloutAnalyticsUrl);
  },
};
