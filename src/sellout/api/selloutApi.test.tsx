import { testHost } from '@demo/host/testHost';
import { testNetwork } from '@demo/services/testNetwork';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { getCacheOptions } from '@/sellout/api/getCacheOptions';
import {
  getMixProductDetail,
  getMixProductsConfig,
  getMixProductsOverview,
  getPosSurveyAlerts,
  UNKNOWN_PRODUCT,
  UNKNOWN_PRODUCTS,
} from '@/sellout/api/selloutApi';
import { useMixProductsOverview, usePosSurveyAlerts } from '@/sellout/api/selloutQueries';
import { ScreenStates } from '@/ui/screenStates/ScreenStates';

const getAudits = () =>
  testHost.calls.filter(({ operation }) => operation === 'audit').map(({ args }) => args);

test.each([
  [getMixProductsOverview, '/mix/point-of-sale/a%2F1/product/overview', [], 'sellout-analytics'],
  [getMixProductsConfig, '/config', null, 'sellout-analytics'],
  [getPosSurveyAlerts, '/point-of-sale/a%2F1/survey', null, 'sellout'],
] as const)('%p asks its service and never fails', async (request, path, failure, host) => {
  testNetwork.answer('GET', path, { body: failure ?? undefined });
  expect(await request({ posId: 'a/1' })).toEqual(request === getPosSurveyAlerts ? [] : failure);
  expect(testNetwork.requests[0].url).toBe(`https://${host}.mirvo.example${path}`);
  expect(getAudits()).toEqual([]);

  testNetwork.answer('GET', path, { status: 404 });
  expect(await request({ posId: 'a/1' })).toEqual(failure);
  expect(getAudits()).toEqual([
    [expect.stringMatching(/^\[RN\] error fetch /), 'MIX_PRODUCTS_SMART_TASKS'],
  ]);
});

test('without an id nothing is sent, and only the alerts say nothing about it', async () => {
  expect(await getMixProductsOverview({})).toEqual([]);
  expect(await getMixProductsConfig({})).toBeNull();
  expect(await getMixProductDetail({})).toBe(UNKNOWN_PRODUCT);
  expect(await getPosSurveyAlerts({})).toBeNull();
  expect(testNetwork.requests).toEqual([]);
  expect(getAudits().map(([line]) => line)).toEqual([
    '[RN] error fetch mix-products /overview',
    '[RN] error fetch mix-products; Error: pdvId is required',
    '[RN] error fetch mix-products /product/detail Error: mixId is required',
  ]);
});

test('an odd entry costs neither the list nor its product', async () => {
  const stock = { infoHeader: 'Stock', infoValue: {}, infoNumber: '5', showOnOverview: 'yes' };
  testNetwork.answer('GET', '/overview', {
    body: [
      null,
      { name: 'Without an id' },
      { id: 1, information: [null, stock] },
      { id: 2, information: [7] },
    ],
  });
  const [first, second, ...others] = await getMixProductsOverview({ posId: 7 });
  expect(first.information).toEqual([{ infoHeader: 'Stock', infoDescription: '' }]);
  expect([second.information, others]).toEqual([[], []]);
  expect(getAudits()).toEqual([[expect.stringContaining('4 entries'), 'REST_SERVICES']]);

  testNetwork.answer('GET', '/overview', { body: [null] });
  expect(await getMixProductsOverview({ posId: 7 })).toBe(UNKNOWN_PRODUCTS);
});

test.each([undefined, {}, { mirvoId: null, internName: null, infoTable: [] }])(
  'the answer %j means that the service knows nothing of the product',
  async (body) => {
    testNetwork.answer('GET', '/mix/7/product/detail', { body });
    expect(await getMixProductDetail({ mixId: 7 })).toBeNull();
  },
);

test('an hour and one retry, unless the caller wants something else', () => {
  const hour = 3_600_000;
  expect(getCacheOptions({ options: { enabled: false } })).toEqual({
    staleTime: hour,
    cacheTime: hour,
    gcTime: hour,
    retry: 1,
    enabled: false,
  });
  expect(getCacheOptions({ cacheMinutes: 5, retry: 3, options: { gcTime: 1 } })).toEqual({
    staleTime: hour / 12,
    cacheTime: hour / 12,
    gcTime: 1,
    retry: 3,
  });
});

describe('cached answers', () => {
  const queryClient = new QueryClient();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  );
  const OVERVIEW = '/point-of-sale/7/product/overview';
  const open = async () => {
    const hook = renderHook(() => useMixProductsOverview({ posId: 7 }), { wrapper });
    await waitFor(() => expect(hook.result.current.state.state).not.toBe(ScreenStates.LOADING));
    return hook;
  };
  afterEach(() => queryClient.clear());

  test('a failed refresh keeps the products, and the next opening asks again', async () => {
    testNetwork.answer('GET', OVERVIEW, { body: [{ id: 1 }] });
    const first = await open();
    first.unmount();
    await act(() => queryClient.invalidateQueries());

    testNetwork.answer('GET', OVERVIEW, { status: 404 });
    const second = await open();
    await waitFor(() => expect(second.result.current.isError).toBe(true), { timeout: 5000 });
    expect(second.result.current.state.data).toHaveLength(1);
    second.unmount();

    testNetwork.answer('GET', OVERVIEW, { body: [{ id: 1 }, { id: 2 }] });
    const third = await open();
    await waitFor(() => expect(third.result.current.state.data).toHaveLength(2));
  });

  test('a shop that no longer sells anything has no old products', async () => {
    testNetwork.answer('GET', OVERVIEW, { body: [{ id: 1 }] });
    (await open()).unmount();
    await act(() => queryClient.invalidateQueries());
    testNetwork.answer('GET', OVERVIEW, { body: [] });
    const { result } = await open();
    await waitFor(() => expect(result.current.state.state).toBe(ScreenStates.EMPTY));
  });

  test('no alerts are an answer; without a shop none are waited for', async () => {
    testNetwork.answer('GET', '/point-of-sale/7/survey', { body: [] });
    const show = (posId?: number) => renderHook(() => usePosSurveyAlerts({ posId }), { wrapper });
    const first = show(7);
    await waitFor(() => expect(first.result.current.isSuccess).toBe(true));
    first.unmount();
    const second = show(7);
    await waitFor(() => expect(second.result.current.isSuccess).toBe(true));
    expect(testNetwork.requests).toHaveLength(1);

    const { result } = show();
    await act(async () => {});
    expect(result.current).toMatchObject({
      state: { state: ScreenStates.EMPTY },
      isLoading: false,
    });
  });
});
