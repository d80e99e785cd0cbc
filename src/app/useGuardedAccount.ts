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
    const limit = setTimeout(() => openUnguarded('no answer in time'), WAIT_LIMIT);
    const openUnguarded = (reason: unknown) => {
      clearTimeout(limit);
      Logger.logDebug(`[RN] opened without the check of the account: ${reason}`);
      void queryClient.resetQueries();
      setIsGuarded(true);
    };
    if (accessInfo) {
      guardAccount(accessInfo).then(() => {
        clearTimeout(limit);
        setIsGuarded(true);
      }, openUnguarded);
    }
    return () => clearTimeout(limit);
  }, [accessInfo]);

  return { accessInfo, isGuarded };
}
