import { useContext, useEffect, useMemo, useReducer } from 'react';

import { RealmContext } from '@/database/RealmProvider';
import type { KeyedRecordName, PrimaryKey, StoredRecord } from '@/database/recordNames';

/** The record with this primary key, always up to date, or null. Needs a `RealmProvider` above. */
export function useObject<Name extends KeyedRecordName>(
  name: Name,
  key: PrimaryKey<Name>,
): StoredRecord<Name> | null {
  const realm = useContext(RealmContext);
  const [version, reload] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    // The record may have changed between the first drawing and this effect.
    reload();
    return realm?.observe(name, reload);
  }, [realm, name]);
  return useMemo(
    () => realm?.objectForPrimaryKey(name, key) ?? null,
    // `version` grows with each change of such records, which must then be read again.
    // eslint-disable-next-line react-hooks/exhaustive-deps
    [realm, name, key, version],
  );
}
