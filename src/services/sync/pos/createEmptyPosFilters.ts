import type { PosFilterOptions } from '@/services/sync/pos/PosFilterOptions';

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
