/** The user's choices on the filter screen, as the list's route parameters. */
export interface PosListingFilterParams {
  types?: number[];
  profiles?: number[];
  banners?: number[];
  chains?: number[];
  /** The cities' names, since some points of sale have no city id. */
  cities?: string[];
  regionals?: number[];
  /** Empty for the stored order, "name" for A to Z; any other value is Z to A. */
  orderBy?: string;
}
