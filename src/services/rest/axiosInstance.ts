import { create, isAxiosError } from 'axios';
import axiosRetry, { exponentialDelay } from 'axios-retry';
import type { Account } from '@/services/isSameAccount';
import { isTestMode } from '@/services/isTestMode';
import { prepareRequest } from '@/services/rest/prepareRequest';
import { tokenRefresh } from '@/services/rest/tokenRefresh';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** The request has already had its one token refresh. */
    _retry?: boolean;
    /** Who made the request: it is never sent again in the name of another user. */
    _account?: Account;
  }
}

/** The client of all REST services. */
export const axiosInstance = create({ timeout: 10_000 });

axiosInstance.interceptors.request.use(prepareRequest);
axiosInstance.interceptors.response.use(undefined, replayWithNewToken);
// Comes after the replay: a refused request gets its new token before anything is retried. The
// count of retries travels with the request, so a replay has only those that are left.
axiosRetry(axiosInstance, {
  retries: 5,
  // Without the answer, whose "Retry-After" could keep a screen loading for hours.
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
