import { useEffect, useState } from 'react';
import { guardAccount } from '@/services/guardAccount';
import { Logger } from '@/services/host/hostModules';
import { queryClient } from '@/services/queryClient';
import { useAccessInfo } from '@/services/useAccessInfo';

/** A host without an answer, or a store that doesn't open, keeps no screen closed for longer. */
const WAIT_LIMIT = 2000;

/** Screens may draw once nothing of a former user is left; the access record may come later. */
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
    }, WAIT_LIMIT);
    return () => clearTimeout(limit);
  }, [isGuarded]);

  return { accessInfo, isGuarded };
}

/** Without the check it can be a former user's. */
function dropFetched(reason: unknown): void {
  Logger.logDebug(`[RN] opened without the check of the account: ${reason}`);
  void queryClient.resetQueries();
}
