import { useContext, useEffect, useMemo, useReducer } from 'react';

import { RealmContext } from '@/database/RealmProvider';
import type { KeyedRecordName, PrimaryKey, StoredRecord } from '@/database/recordNames';

/** The record with this primary key as it now is, below a `RealmProvider`; null while there is none. */
export function useObject<Name extends KeyedRecordName>(
  name: Name,
  key: PrimaryKey<Name>,
): StoredRecord<Name> | null {
  const realm = useContext(RealmContext);
  const [version, reload] = useReducer((count: number) => count + 1, 0);
  useEffect(() => {
    // What changed between the first drawing and now has not been noticed yet.
    reload();
    return realm?.observe(name, reload);
  }, [realm, name]);
  return useMemo(
    () => realm?.objectForPrimaryKey(name, key) ?? null,
    // A changed version means changed records.
    // eslint-disable-next-line react-hooks/exhaustive-deps
    [realm, name, key, version],
  );
}
