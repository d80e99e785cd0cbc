export interface PosFilterOption {
  /** A city's id is its name: several points of sale have no city id. */
  id: number | string;
  title: string;
  /** The user has chosen it. */
  focused: boolean;
}

/** What the stored points of sale can be filtered by. */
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
