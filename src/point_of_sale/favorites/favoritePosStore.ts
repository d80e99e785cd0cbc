import { getRealm } from '@/database/getRealm';
import { FavoritePosSchemaName } from '@/database/schemas/favoritePos';

export async function addFavoritePos(id: string): Promise<void> {
  const realm = await getRealm();
  realm.write(() => realm.create(FavoritePosSchemaName, { id }));
}

export async function removeFavoritePos(id: string): Promise<void> {
  const realm = await getRealm();
  realm.write(() => realm.delete(FavoritePosSchemaName, id));
}

export async function checkFavoritePos(id: string): Promise<boolean> {
  const realm = await getRealm();
  return realm.objectForPrimaryKey(FavoritePosSchemaName, id) !== null;
}

export async function getFavoritePosList(): Promise<number[]> {
  const realm = await getRealm();
  return realm.objects(FavoritePosSchemaName).map(({ id }) => Number(id));
}
