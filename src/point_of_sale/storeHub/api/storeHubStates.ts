import type { UseQueryResult } from '@tanstack/react-query';
import { ScreenStates, type ScreenState } from '@/ui/screenStates/ScreenStates';

export type QueryFlags<Data> = Pick<UseQueryResult<Data>, 'data' | 'status' | 'fetchStatus'>;

/** Waiting for a connection is loading, too, as long as there is no answer. */
const isLoading = ({ status, fetchStatus }: QueryFlags<unknown>): boolean =>
  fetchStatus === 'fetching' || (fetchStatus === 'paused' && status === 'pending');

/** A failed refresh doesn't count: what was loaded before still shows. */
const hasNothing = ({ status, data }: QueryFlags<unknown>): boolean =>
  status === 'error' && data === undefined;

const show = <Data>(data: Data, isEmpty: boolean): ScreenState<Data> =>
  isEmpty ? { state: ScreenStates.EMPTY } : { state: ScreenStates.DATA, data };

/** The state of a list that others need: a failure stays on show while the list is asked for again. */
export function getListState<Item>(query: QueryFlags<Item[]>): ScreenState<Item[]> {
  if (hasNothing(query)) return { state: ScreenStates.ERROR };
  // The answer is on its way, or it isn't known yet what to ask for.
  if (query.data === undefined || isLoading(query)) return { state: ScreenStates.LOADING };
  return show(query.data, query.data.length === 0);
}

/** Of what is known about one strategy; nothing as long as nobody asks. */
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

/** Of answers that are shown together: whatever is there shows once all have arrived. */
export function joinStates(...states: ScreenStates[]): ScreenStates {
  const inOrder = [ScreenStates.LOADING, ScreenStates.DATA, ScreenStates.ERROR];
  return inOrder.find((state) => states.includes(state)) ?? ScreenStates.EMPTY;
}
