import { createContext, type ReactNode, useEffect, useState } from 'react';

import { getRealm } from '@/database/getRealm';
import type { Realm } from '@/database/Realm';

/** The open store for `useObject`; null until it is open. */
export const RealmContext = createContext<Realm | null>(null);

/** Opens the store for the screens below; they show at once, whether it opens or not. */
export function RealmProvider({ children }: { children?: ReactNode }) {
  const [realm, setRealm] = useState<Realm | null>(null);
  useEffect(() => {
    // Who reads or writes gets a failure to open from getRealm itself.
    getRealm().then(setRealm, () => undefined);
  }, []);
  return <RealmContext value={realm}>{children}</RealmContext>;
}
