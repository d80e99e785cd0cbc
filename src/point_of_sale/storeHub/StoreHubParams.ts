import type { TeamFilterCriteria } from '@/point_of_sale/storeHub/storeHubEnums';

/** The manager's filter, as the route parameters of both screens. */
export interface StoreHubParams {
  /** Only for the manager variant. */
  teamFilterCriteria?: TeamFilterCriteria;
  /** Ids. */
  regionals?: number[];
}
