import { useCallback, useEffect, useState } from 'react';
import type { AccessRecord } from '@/services/host/contract';
import { AccessInfo, Logger } from '@/services/host/hostModules';

export function useAccessInfo() {
  const [accessInfo, setAccessInfo] = useState<AccessRecord>();
  const [loading, setLoading] = useState(true);

  const refresh = useCallback(async () => {
    setLoading(true);
    try {
      setAccessInfo(await AccessInfo.currentAccess());
      setLoading(false);
    } catch (error) {
      // Still loading: without a record no screen may show what belongs to a user.
      Logger.logDebug(`[RN] current access not available: ${error}`);
    }
  }, []);

  useEffect(() => {
    refresh();
  }, [refresh]);

  return { accessInfo, loading, refresh };
}
