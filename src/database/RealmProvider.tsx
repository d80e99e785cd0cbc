import { createContext, type ReactNode, useEffect, useState } from 'react';

import { getRealm } from '@/database/getRealm';
import type { Realm } from '@/database/Realm';

/** The open store for `useObject`; null until it is open. */
export const RealmContext = createContext<Realm | null>(null);

/** Opens the store for the screens below; they show at once, whether it opens or not. */
export function RealmProvider({ children }: { children?: ReactNode }) {
  const [realm, setRealm] = useState<Realm | null>(null);
  useEffect(() => {
    // A failure to open reaches those who read or write, since they call getRealm themselves.
    getRealm().then(setRealm, () => undefined);
  }, []);
  return <RealmContext value={realm}>{children}</RealmContext>;
}
