import { create } from 'axios';
import { serviceUrl } from '@/platform/network/serviceUrl';
import { settings } from '@/platform/settings';

/** The client for the authentication gateway. */
export const authClient = create({
  baseURL: serviceUrl('http', settings.authGatewayUrl),
  headers: { 'Content-Type': 'application/json' },
  // `axiosInstance` passes on the error of a failed refresh. Its own retries would repeat the
  // refresh in place of the request that needed it.
  'axios-retry': { retries: 0 },
});
