import { getRealm } from '@/database/getRealm';
import type { Results } from '@/database/Results';
import { type PosDetailsRecord, PosDetailsSchemaName } from '@/database/schemas/posDetails';
import { Logger } from '@/services/host/hostModules';

interface ListOptions {
  orderBy?: keyof PosDetailsRecord;
  mode?: 'ASC' | 'DESC';
}

/** All points of sale, in stored order unless another is asked for; undefined after a failure. */
export async function getAllPosDetails({ orderBy, mode }: ListOptions = {}): Promise<
  Results<PosDetailsRecord> | undefined
> {
  try {
    const shops = (await getRealm()).objects(PosDetailsSchemaName);
    return orderBy ? shops.sorted(orderBy, mode === 'DESC') : shops;
  } catch (error) {
    Logger.audit(`[RN] error retrieving all pos details\n${error}`, PosDetailsSchemaName);
  }
}
