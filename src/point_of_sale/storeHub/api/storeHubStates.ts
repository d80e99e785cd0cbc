import type { UseQueryResult } from '@tanstack/react-query';
import { ScreenStates, type ScreenState } from '@/ui/screenStates/ScreenStates';

export type QueryFlags<Data> = Pick<UseQueryResult<Data>, 'data' | 'status' | 'fetchStatus'>;

/** A first request that waits for a connection counts as loading, too. */
const isLoading = ({ status, fetchStatus }: QueryFlags<unknown>): boolean =>
  fetchStatus === 'fetching' || (fetchStatus === 'paused' && status === 'pending');

/** Whether loading failed and there are no earlier data that could be shown instead. */
const hasNothing = ({ status, data }: QueryFlags<unknown>): boolean =>
  status === 'error' && data === undefined;

const show = <Data>(data: Data, isEmpty: boolean): ScreenState<Data> =>
  isEmpty ? { state: ScreenStates.EMPTY } : { state: ScreenStates.DATA, data };

/** The state of a list. An error stays on the screen while the list is loaded again. */
export function getListState<Item>(query: QueryFlags<Item[]>): ScreenState<Item[]> {
  if (hasNothing(query)) return { state: ScreenStates.ERROR };
  // Without data, the request is on its way or still waits for the ids that it needs.
  if (query.data === undefined || isLoading(query)) return { state: ScreenStates.LOADING };
  return show(query.data, query.data.length === 0);
}

/** The state of a strategy's scores; empty when no strategy is chosen. */
export function getDetailState<Data>(
  query: QueryFlags<Data>,
  isEmpty: (data: Data) => boolean,
): ScreenState<Data> {
  if (isLoading(query)) return { state: ScreenStates.LOADING };
  if (hasNothing(query)) return { state: ScreenStates.ERROR };
  return query.data === undefined
    ? { state: ScreenStates.EMPTY }
    : show(query.data, isEmpty(query.data));
}

/** The joint state of requests whose results are shown together. */
export function joinStates(...states: ScreenStates[]): ScreenStates {
  const inOrder = [ScreenStates.LOADING, ScreenStates.DATA, ScreenStates.ERROR];
  return inOrder.find((state) => states.includes(state)) ?? ScreenStates.EMPTY;
}
