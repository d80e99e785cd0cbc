export interface PosFilterOption {
  /** A city's id is its name: several points of sale have no city id. */
  id: number | string;
  title: string;
  /** Whether the user has chosen this option. */
  focused: boolean;
}

/** The options for filtering the stored points of sale. */
export interface PosFilterOptions {
  order: string;
  type: PosFilterOption[];
  chain: PosFilterOption[];
  banner: PosFilterOption[];
  channel: PosFilterOption[];
  profile: PosFilterOption[];
  city: PosFilterOption[];
  regional: PosFilterOption[];
}

export const createEmptyPosFilters = (): PosFilterOptions => ({
  order: '',
  type: [],
  chain: [],
  banner: [],
  channel: [],
  profile: [],
  city: [],
  regional: [],
});
