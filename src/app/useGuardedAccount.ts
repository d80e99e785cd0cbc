import { useEffect, useState } from 'react';
import { guardAccount } from '@/services/guardAccount';
import { Logger } from '@/services/host/hostModules';
import { queryClient } from '@/services/queryClient';
import { useAccessInfo } from '@/services/useAccessInfo';

/** How long the screens wait for a host that doesn't answer or a store that doesn't open. */
const WAIT_LIMIT_MS = 2000;

/** Screens may draw once `isGuarded` is true: nothing of a former user is left to show. */
export function useGuardedAccount() {
  const { accessInfo } = useAccessInfo();
  const [isGuarded, setIsGuarded] = useState(false);

  useEffect(() => {
    if (!accessInfo) return;
    void guardAccount(accessInfo)
      .catch(dropFetched)
      .then(() => setIsGuarded(true));
  }, [accessInfo]);

  // One limit for the host and the store together.
  useEffect(() => {
    if (isGuarded) return;
    const limit = setTimeout(() => {
      dropFetched('no answer in time');
      setIsGuarded(true);
    }, WAIT_LIMIT_MS);
    return () => clearTimeout(limit);
  }, [isGuarded]);

  return { accessInfo, isGuarded };
}

/** Without the check of the account, fetched data can be a former user's. */
function dropFetched(reason: unknown): void {
  Logger.logDebug(`[RN] opened without the check of the account: ${reason}`);
  void queryClient.resetQueries();
}
