import type { Realm } from '@/database/Realm';
import { PosDetailsSchemaName } from '@/database/schemas/posDetails';
import {
  createEmptyPosFilters,
  type PosFilterOption,
  type PosFilterOptions,
} from '@/services/sync/pos/PosFilterOptions';

const DIMENSIONS = [
  { list: 'profile', key: 'profileId', title: 'profileName' },
  { list: 'banner', key: 'bannerId', title: 'bannerName' },
  { list: 'channel', key: 'channelId', title: 'channelName' },
  { list: 'chain', key: 'chainId', title: 'chainName' },
  { list: 'city', key: 'cityName', title: 'cityName' },
  { list: 'regional', key: 'regionalId', title: 'regionalName' },
  { list: 'type', key: 'typeId', title: 'typeName' },
] as const;

const createOption = (id: number | string, title: string | null): PosFilterOption => ({
  id,
  title: title ?? '',
  focused: false,
});

/**
 * Asks the database for the distinct values of each list, in alphabetical order. The id 0 means
 * "none", which only the banners offer as an option.
 */
export function queryPosFilters(realm: Realm): PosFilterOptions {
  const filters = createEmptyPosFilters();
  try {
    for (const { list, key, title } of DIMENSIONS) {
      filters[list] = realm
        .objects(PosDetailsSchemaName)
        .filtered(`TRUEPREDICATE DISTINCT(${key}) SORT(${title} ASC)`)
        .filter((shop) => key === 'bannerId' || Boolean(shop[key]))
        .map((shop) => createOption(shop[key]!, shop[title]));
    }
  } catch (error) {
    // eslint-disable-next-line no-console
    console.error('Some filters of the points of sale could not be read:', error);
  }
  return filters;
}

/** Goes through the points of sale once and keeps the options in the order in which they appear. */
export function collectPosFilters(realm: Realm): PosFilterOptions {
  const filters = createEmptyPosFilters();
  const add = (options: PosFilterOption[], id: number | string | null, title: string | null) => {
    if (id && !options.some((option) => option.id === id)) options.push(createOption(id, title));
  };
  for (const shop of realm.objects(PosDetailsSchemaName)) {
    add(filters.banner, shop.bannerId, shop.bannerName);
    add(filters.chain, shop.chainId, shop.chainName);
    if (shop.typeName) add(filters.type, shop.typeId, shop.typeName);
    if (shop.channelName) add(filters.channel, shop.channelId, shop.channelName);
    if (shop.regionalName) add(filters.regional, shop.regionalId, shop.regionalName);
    add(filters.city, shop.cityName, shop.cityName);
  }
  return filters;
}

export function listBannerFilters(realm: Realm): PosFilterOptions {
  const banner = realm
    .objects(PosDetailsSchemaName)
    .filtered('TRUEPREDICATE DISTINCT(bannerId)')
    .map(({ bannerId, bannerName }) => createOption(bannerId, bannerName))
    .sort((one, other) => (one.title < other.title ? -1 : 1));
  return { ...createEmptyPosFilters(), banner };
}
