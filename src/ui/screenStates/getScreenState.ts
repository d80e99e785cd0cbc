import type { UseQueryResult } from '@tanstack/react-query';
import { ScreenStates, type ScreenState } from '@/ui/screenStates/ScreenStates';

/**
 * Turns a query into what a screen shows. Missing data or an empty list give EMPTY. Loaded data
 * stay when a refresh fails.
 */
export function getScreenState<Data>({
  status,
  fetchStatus,
  data,
}: Pick<UseQueryResult<Data>, 'status' | 'fetchStatus' | 'data'>): ScreenState<NonNullable<Data>> {
  if (status === 'success' || data !== undefined) {
    const isEmpty = data == null || (Array.isArray(data) && data.length === 0);
    return isEmpty ? { state: ScreenStates.EMPTY } : { state: ScreenStates.DATA, data };
  }
  // The phone is offline: nothing will arrive, so a spinner would turn for ever.
  if (fetchStatus === 'paused') return { state: ScreenStates.ERROR };
  if (status === 'pending' || fetchStatus === 'fetching') return { state: ScreenStates.LOADING };
  return { state: ScreenStates.ERROR };
}
