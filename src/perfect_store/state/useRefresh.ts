import { useQueryClient, type QueryKey } from '@tanstack/react-query';
import { useState } from 'react';
import { useTimedCallback } from '@/ui/hooks/useTimedCallback';

/**
 * Pull to refresh: shows the loading view at once. Half a second later, the answers under these
 * keys are dropped and fetched again.
 */
export function useRefresh(...queryKeys: QueryKey[]) {
  const queryClient = useQueryClient();
  const [isRefreshing, setIsRefreshing] = useState(false);

  const refresh = useTimedCallback(
    () => setIsRefreshing(true),
    () => {
      const resets = queryKeys.map((queryKey) => queryClient.resetQueries({ queryKey }));
      void Promise.all(resets).finally(() => setIsRefreshing(false));
    },
    [],
  );
  return { isRefreshing, refresh };
}
