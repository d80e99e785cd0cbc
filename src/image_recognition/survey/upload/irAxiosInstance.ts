import { AxiosError, create, isCancel } from 'axios';
import axiosRetry, { exponentialDelay, isNetworkOrIdempotentRequestError } from 'axios-retry';
import {
  DEFAULT_CONN_TIMEOUT,
  DEFAULT_RETRY_COUNT,
} from '@/image_recognition/survey/upload/uploadLimits';

/** Carries all photo uploads. */
export const irAxiosInstance = create({
  timeout: DEFAULT_CONN_TIMEOUT,
  responseType: 'text',
  // Otherwise axios would send the whole memory block in which the photo's bytes lie.
  transformRequest: (photo) => photo,
});

axiosRetry(irAxiosInstance, {
  retries: DEFAULT_RETRY_COUNT,
  retryDelay: exponentialDelay,
  shouldResetTimeout: true,
  retryCondition: (error) =>
    !isCancel(error) &&
    error.code !== AxiosError.ETIMEDOUT &&
    isNetworkOrIdempotentRequestError(error),
});
