import { create, isAxiosError } from 'axios';
import axiosRetry, { exponentialDelay } from 'axios-retry';
import type { Account } from '@/services/isSameAccount';
import { isTestMode } from '@/services/isTestMode';
import { prepareRequest } from '@/services/rest/prepareRequest';
import { tokenRefresh } from '@/services/rest/tokenRefresh';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** Set once the token was refreshed for the request, which happens only once. */
    _retry?: boolean;
    /** The account that made the request, which is never repeated in the name of another. */
    _account?: Account;
  }
}

/** The client of all REST services. */
export const axiosInstance = create({ timeout: 10_000 });

axiosInstance.interceptors.request.use(prepareRequest);
axiosInstance.interceptors.response.use(undefined, replayWithNewToken);
// Comes after `replayWithNewToken`, so that a refused request gets a new token before any retry.
// The number of retries is counted over both.
axiosRetry(axiosInstance, {
  retries: 5,
  // The answer is left out: its "Retry-After" could keep a screen loading for hours.
  retryDelay: (attempt) => exponentialDelay(attempt),
  shouldResetTimeout: true,
});

if (isTestMode) Object.assign(axiosInstance, { tokenRefresh });

async function replayWithNewToken(error: unknown) {
  if (!isAxiosError(error) || !error.config || error.config._retry) throw error;
  const status = error.response?.status;
  if (status !== 401 && status !== 403) throw error;

  error.config._retry = true;
  await tokenRefresh.renew(error);
  return axiosInstance(error.config);
}
