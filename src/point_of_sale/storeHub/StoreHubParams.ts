import type { TeamFilterCriteria } from '@/point_of_sale/storeHub/storeHubEnums';

/** The Store Hub's filter, passed between its home and filter screens as route parameters. */
export interface StoreHubParams {
  /** Whether to show all teams or only the manager's own; only the manager variant offers this. */
  teamFilterCriteria?: TeamFilterCriteria;
  /** The ids of the chosen regions. */
  regionals?: number[];
}
