import type { UseQueryResult } from '@tanstack/react-query';
import { ScreenStates, type ScreenState } from '@/ui/screenStates/ScreenStates';

/**
 * What a screen shows of a query. The query's `data` are the screen's own (parsed by `select`);
 * none, or an empty list, is EMPTY. What was loaded once stays when a refresh fails.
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
  // Offline: nothing will arrive, so a spinner would turn for ever.
  if (fetchStatus === 'paused') return { state: ScreenStates.ERROR };
  if (status === 'pending' || fetchStatus === 'fetching') return { state: ScreenStates.LOADING };
  return { state: ScreenStates.ERROR };
}
