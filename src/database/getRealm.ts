import { Realm } from '@/database/Realm';
import { realmConfig } from '@/database/realmConfig';
import { openSqlite } from '@/platform/storage/sqlite';

let opening: Promise<Realm> | undefined;

/** The open store, one for all callers; after a failure to open, the next call tries again. */
export function getRealm(): Promise<Realm> {
  opening ??= openSqlite()
    .then((connection) => new Realm(connection, realmConfig))
    .catch((error) => {
      opening = undefined;
      throw error;
    });
  return opening;
}
