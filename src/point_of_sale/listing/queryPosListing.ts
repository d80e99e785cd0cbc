import type { Results } from '@/database/Results';
import { type PosDetailsRecord, PosDetailsSchemaName } from '@/database/schemas/posDetails';
import type { PosListingFilterParams } from '@/point_of_sale/listing/PosListingFilterParams';
import { RealmQueryBuilder } from '@/point_of_sale/listing/RealmQueryBuilder';

const DIMENSIONS = [
  { list: 'types', field: 'typeId' },
  { list: 'profiles', field: 'profileId' },
  { list: 'banners', field: 'bannerId' },
  { list: 'chains', field: 'chainId' },
  { list: 'cities', field: 'cityName' },
  { list: 'regionals', field: 'regionalId' },
] as const;

/** The number of filters in use, however many values each has. */
export const countPosFilters = (filters: PosListingFilterParams): number =>
  DIMENSIONS.filter(({ list }) => filters[list]?.length).length;

/** The points of sale that match the user's filters, in the chosen order. */
export function queryPosListing(
  filters: PosListingFilterParams,
): Promise<Results<PosDetailsRecord>> {
  const builder = new RealmQueryBuilder(PosDetailsSchemaName);
  if (filters.orderBy) builder.orderBy('name', filters.orderBy === 'name' ? 'ASC' : 'DESC');
  for (const { list, field } of DIMENSIONS) {
    const chosen = filters[list];
    if (chosen?.length) builder.in(field, chosen);
  }
  return builder.andJoin().query();
}
