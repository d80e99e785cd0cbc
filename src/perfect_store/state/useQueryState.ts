import type { UseQueryResult } from '@tanstack/react-query';
import { useMemo } from 'react';
import { getScreenState } from '@/ui/screenStates/getScreenState';
import { ScreenStates, type ScreenState } from '@/ui/screenStates/ScreenStates';

/** Stays the same object until the query changes, so that effects run once for each result. */
export function useQueryState<Data>(
  { data, status, fetchStatus }: Pick<UseQueryResult<Data>, 'data' | 'status' | 'fetchStatus'>,
  isRefreshing = false,
): ScreenState<NonNullable<Data>> {
  return useMemo(
    () =>
      isRefreshing
        ? { state: ScreenStates.LOADING }
        : getScreenState({ data, status, fetchStatus }),
    [isRefreshing, data, status, fetchStatus],
  );
}
