import { getRealm } from '@/database/getRealm';
import { PosDetailsSchemaName } from '@/database/schemas/posDetails';
import { Logger } from '@/services/host/hostModules';
import {
  collectPosFilters,
  listBannerFilters,
  queryPosFilters,
} from '@/services/sync/pos/posFilterStrategies';
import type { PosFilterOptions } from '@/services/sync/pos/PosFilterOptions';

const strategies = {
  query: queryPosFilters,
  map: collectPosFilters,
  banner: listBannerFilters,
};

/** The options for filtering the stored points of sale; undefined after a failure. */
export async function getAllPosDetailsFilters(
  strategy: keyof typeof strategies = 'query',
): Promise<PosFilterOptions | undefined> {
  try {
    return strategies[strategy](await getRealm());
  } catch (error) {
    Logger.audit(`[RN] error retrieving all pos details filters\n${error}`, PosDetailsSchemaName);
  }
}
