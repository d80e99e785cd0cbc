import type { Realm } from '@/database/Realm';
import { PosDetailsSchemaName } from '@/database/schemas/posDetails';

/** Removes the points of sale that a complete sync did not name. */
export function removeOtherPosDetails(realm: Realm, namedIds: readonly number[]): void {
  // Without its id nobody knows which stored record the server meant, so all of them stay.
  if (!namedIds.every(Number.isInteger)) return;
  realm.write(() => {
    const others = realm.objects(PosDetailsSchemaName).filtered('NOT id IN $0', namedIds);
    for (const { id } of others.only('id')) realm.delete(PosDetailsSchemaName, id);
  });
}
