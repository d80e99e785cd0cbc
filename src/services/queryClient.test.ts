import { testHost } from '@demo/host/testHost';
import { testNetwork } from '@demo/services/testNetwork';
import { AxiosError } from 'axios';
import { z } from 'zod';
import { queryClient } from '@/services/queryClient';
import { axiosInstance } from '@/services/rest/axiosInstance';
import { RefreshTokenException } from '@/services/rest/refreshRefusals';

beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

const failWith = (error: Error) => () => Promise.reject(error);

test.each<[string, ask: () => Promise<unknown>, times: number]>([
  // The HTTP client has already asked six times.
  ['a service that is down', () => axiosInstance.get('shop'), 1],
  ['an answer that is odd', async () => z.object({ id: z.number() }).parse({ id: 'x' }), 1],
  ['a log-in that has ended', failWith(new RefreshTokenException({})), 1],
  ['a time-out', failWith(new AxiosError('timeout', AxiosError.ECONNABORTED)), 2],
  ['a busy host', failWith(new Error('busy')), 2],
])('%s', async (name, ask, times) => {
  testNetwork.answer('GET', 'shop', { status: 503 });
  const queryFn = jest.fn(ask);
  const settled = jest.fn();
  void queryClient.fetchQuery({ queryKey: ['useShop', 7], queryFn }).catch(settled);
  await jest.advanceTimersByTimeAsync(10_000);
  expect(settled).toHaveBeenCalled();
  expect(queryFn).toHaveBeenCalledTimes(times);

  const audits = testHost.calls.filter(({ operation }) => operation === 'audit');
  expect(audits.map(({ args: [line] }) => line)).toEqual(
    name === 'an answer that is odd'
      ? [
          "[RN] can't read the answer of useShop; id: Invalid input: expected number, received string",
        ]
      : [],
  );
});
