import type { TeamFilterCriteria } from '@/point_of_sale/storeHub/storeHubEnums';

/** The Store Hub's filter, passed between its home and filter screens as route parameters. */
export interface StoreHubParams {
  /** Whether to show the data of all teams or of one's own; only managers can choose. */
  teamFilterCriteria?: TeamFilterCriteria;
  /** The ids of the chosen regions. */
  regionals?: number[];
}
