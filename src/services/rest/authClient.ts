import { create } from 'axios';
import { serviceUrl } from '@/platform/network/serviceUrl';
import { settings } from '@/platform/settings';

/** Speaks to the authentication gateway only. */
export const authClient = create({
  baseURL: serviceUrl('http', settings.authGatewayUrl),
  headers: { 'Content-Type': 'application/json' },
  // A failed refresh becomes the failure of the request that needed it, and there the retries of
  // `axiosInstance` would take it up: they would send the refresh as if it were the request.
  'axios-retry': { retries: 0 },
});
