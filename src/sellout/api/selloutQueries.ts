import type { UseQueryResult } from '@tanstack/react-query';
import { useProject } from '@/agreements/api/useProject';
import {
  getMixProductDetail,
  getMixProductsConfig,
  getMixProductsOverview,
  getPosSurveyAlerts,
  UNKNOWN_PRODUCT,
  UNKNOWN_PRODUCTS,
} from '@/sellout/api/selloutApi';
import type {
  MixProduct,
  MixProductDetail,
  PosSurveyAlert,
  SelloutId,
} from '@/sellout/api/selloutRecords';
import { useSelloutQuery } from '@/sellout/api/useSelloutQuery';
import { ScreenStates, type ScreenState } from '@/ui/screenStates/ScreenStates';

interface OfPos {
  posId?: SelloutId | null;
}

const isNull = (answer: unknown) => answer === null;
const isUnknown = (product: MixProductDetail | null) => !product || product === UNKNOWN_PRODUCT;
const isEmpty = (products: MixProduct[]) => products.length === 0;

export function useMixProductsOverview({ posId }: OfPos) {
  const { clientDomain, projectId } = useProject();
  const query = useSelloutQuery<MixProduct[]>({
    queryKey: ['useMixProductsOverview', clientDomain, projectId, posId],
    enabled: Boolean(clientDomain && posId),
    request: () => getMixProductsOverview({ posId }),
    failure: UNKNOWN_PRODUCTS,
    isMissing: isEmpty,
  });
  return {
    ...describe(query, getState(query, isEmpty)),
    hasFailed: hasFailed(query, UNKNOWN_PRODUCTS),
  };
}

export function useMixProductsConfig({ posId }: OfPos) {
  const { clientDomain, projectId } = useProject();
  const query = useSelloutQuery({
    queryKey: ['useMixProductsConfig', clientDomain, projectId, posId],
    enabled: Boolean(clientDomain && posId),
    request: () => getMixProductsConfig({ posId }),
    failure: null,
    isMissing: isNull,
  });
  return describe(query, getState(query, isNull));
}

export function useMixProductDetail({ mixId }: { mixId?: SelloutId }) {
  const { clientDomain, projectId } = useProject();
  const query = useSelloutQuery<MixProductDetail | null>({
    queryKey: ['useMixProductDetail', clientDomain, projectId, mixId],
    enabled: clientDomain !== '',
    request: () => getMixProductDetail({ mixId }),
    failure: UNKNOWN_PRODUCT,
    isMissing: isUnknown,
  });
  const { state, data } = getState(query, isUnknown);
  return {
    ...describe(query, state),
    response: data,
    hasFailed: hasFailed(query, UNKNOWN_PRODUCT),
  };
}

/** Without a shop, the state is empty and not loading. */
export function usePosSurveyAlerts({ posId }: OfPos) {
  const { clientDomain, projectId } = useProject();
  const query = useSelloutQuery<PosSurveyAlert[] | null>({
    queryKey: ['getPosSurveyAlerts', clientDomain, projectId, posId || -1],
    enabled: Boolean(clientDomain && posId),
    request: () => getPosSurveyAlerts({ posId }),
    failure: null,
    isMissing: isNull,
  });
  const { data, isLoading } = query;
  const state: ScreenState<PosSurveyAlert[]> = data?.length
    ? { state: ScreenStates.DATA, data }
    : { state: isLoading ? ScreenStates.LOADING : ScreenStates.EMPTY };
  return describe(query, state);
}

/** Whether the answer is unknown, and won't arrive by itself. */
const hasFailed = <Answer>(
  { data, isFetching, isPaused }: UseQueryResult<Answer>,
  failure: Answer,
): boolean => !isFetching && (data === failure || (isPaused && !data));

const describe = <State>(
  { isLoading, isFetching, isSuccess, isError, error, refetch }: UseQueryResult<unknown>,
  state: State,
) => ({ state, isLoading, isFetching, isSuccess, isError, error, refetch });

function getState<Answer>(
  { data, isFetching, isPaused, isPending }: UseQueryResult<Answer>,
  isMissing: (answer: Answer) => boolean,
): ScreenState<NonNullable<Answer>> {
  if (data != null && !isMissing(data)) return { state: ScreenStates.DATA, data };
  // Offline (paused), no answer will come. Otherwise the shop or the account isn't known yet.
  const isWaiting = isFetching || (isPending && !isPaused);
  return { state: isWaiting ? ScreenStates.LOADING : ScreenStates.EMPTY };
}
