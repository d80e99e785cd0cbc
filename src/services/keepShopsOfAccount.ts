import { getRealm } from '@/database/getRealm';
import { FavoritePosSchemaName } from '@/database/schemas/favoritePos';
import { PosDetailsSchemaName } from '@/database/schemas/posDetails';
import { SyncLastUpdateSchemaName } from '@/database/schemas/syncLastUpdate';
import { openKeyValueStore } from '@/platform/keyValue';
import type { Account } from '@/services/isSameAccount';
import { tellSyncObserver } from '@/services/sync/pos/markSyncLastUpdate';
import { posListingSyncManager } from '@/services/sync/pos/posListingSyncManager';
import { SyncTypes } from '@/services/sync/pos/SyncTypes';

const OWNER = 'pos.owner';

const nameOf = ({ client, username }: Account) => JSON.stringify([client, username]);
const favoritesOf = (owner: string) => `pos.favorites.${owner}`;

/**
 * The stored points of sale and favourites belong to one account, also over a restart. Another one
 * starts without them: a sync brings its own points of sale, and its favourites were put aside when
 * it left. Surveys that were not sent yet stay, whoever they are of.
 */
export async function keepShopsOfAccount(account: Account): Promise<void> {
  const storage = openKeyValueStore();
  const owner = storage.getString(OWNER);
  const current = nameOf(account);
  if (owner !== undefined && owner !== current) posListingSyncManager.end();

  const realm = await getRealm();
  if (owner !== undefined && owner !== current) {
    const favorites = realm.objects(FavoritePosSchemaName).map(({ id }) => id);
    // None also when an earlier change of account was cut off after they had been put aside.
    if (favorites.length > 0) storage.set(favoritesOf(owner), JSON.stringify(favorites));
    realm.write(() => {
      realm.deleteAll(PosDetailsSchemaName);
      realm.deleteAll(FavoritePosSchemaName);
      realm.delete(SyncLastUpdateSchemaName, SyncTypes.POINT_OF_SALE_SYNC);
    });
    // A list can be open already when the host names its user late.
    tellSyncObserver(SyncTypes.POINT_OF_SALE_SYNC);
  }
  storage.set(OWNER, current);

  const ownFavorites = storage.getString(favoritesOf(current));
  if (ownFavorites === undefined) return;
  realm.write(() => {
    for (const id of JSON.parse(ownFavorites)) realm.create(FavoritePosSchemaName, { id }, 'all');
  });
  storage.remove(favoritesOf(current));
}
