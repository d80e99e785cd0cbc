import { useQuery, type UseQueryResult } from '@tanstack/react-query';
import { useMemo } from 'react';
import { getSelloutInfo } from '@/point_of_sale/selloutWidget/getSelloutInfo';
import type { SelloutInfo } from '@/point_of_sale/selloutWidget/SelloutInfo';
import { useAccessInfo } from '@/services/useAccessInfo';
import { ScreenStates, type ScreenState } from '@/ui/screenStates/ScreenStates';

export function useSelloutInfoApi({ posId }: { posId: number }) {
  const client = useAccessInfo().accessInfo?.client ?? '';
  const { data, isLoading, isFetching, isSuccess, isError, error } = useQuery({
    queryKey: ['useSelloutInfoApi', client, posId],
    enabled: client !== '',
    queryFn: () => getSelloutInfo({ posId }),
  });
  const state = useMemo(
    () => getState({ data, isFetching, isSuccess, isError }),
    [data, isFetching, isSuccess, isError],
  );
  return { ...state, isLoading, isFetching, isSuccess, isError, error };
}

/** Counts a refresh as loading, too: figures of an earlier day could be taken for today's. */
function getState({
  data,
  isFetching,
  isSuccess,
  isError,
}: Pick<
  UseQueryResult<SelloutInfo | null>,
  'data' | 'isFetching' | 'isSuccess' | 'isError'
>): ScreenState<SelloutInfo> {
  if (isFetching) return { state: ScreenStates.LOADING };
  if (isSuccess) {
    return data?.indicators.length
      ? { state: ScreenStates.DATA, data }
      : { state: ScreenStates.EMPTY };
  }
  return { state: isError ? ScreenStates.ERROR : ScreenStates.LOADING };
}
