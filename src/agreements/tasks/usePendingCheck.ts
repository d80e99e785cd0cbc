import { keepPreviousData, useQuery, type UseQueryResult } from '@tanstack/react-query';
import { useId } from 'react';
import { getScreenState } from '@/ui/screenStates/getScreenState';
import type { ScreenState } from '@/ui/screenStates/ScreenStates';

/**
 * The part of the service's answer that the host still knows as pending. Every new answer is
 * checked, and only the newest one's check counts; the former result shows meanwhile.
 */
export function usePendingCheck<Answer>(
  answer: UseQueryResult<Answer>,
  keepPending: (answer: Answer) => Promise<Answer>,
  /** The query that has to succeed before the answer can be asked for. */
  source: UseQueryResult<unknown> = answer,
) {
  const { data, dataUpdatedAt } = answer;
  const check = useQuery({
    queryKey: ['usePendingCheck', useId(), dataUpdatedAt],
    enabled: data !== undefined,
    queryFn: async () => (data === undefined ? undefined : keepPending(data)),
    placeholderData: keepPreviousData,
    // The host needs no network, and answers at once or not at all.
    networkMode: 'always',
    retry: false,
    gcTime: 0,
  });
  const missing = [source, answer].find((query) => query.data === undefined);
  const state: ScreenState<NonNullable<Answer>> = getScreenState(
    missing ? { status: missing.status, fetchStatus: missing.fetchStatus, data: undefined } : check,
  );

  const refresh = () => {
    if (!missing) void check.refetch();
    void (missing ?? answer).refetch();
  };
  return { state, isLoading: answer.isFetching, isError: answer.isError, refresh };
}
