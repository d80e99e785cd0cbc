import type { InternalAxiosRequestConfig } from 'axios';
import { serviceUrl } from '@/platform/network/serviceUrl';
import { AccessInfo } from '@/services/host/hostModules';
import { isSameAccount } from '@/services/isSameAccount';
import { getAuthorizationHeader } from '@/services/rest/getAuthorizationHeader';
import { getPreferredLanguage } from '@/services/rest/preferredLanguage';
import { requireOwnService } from '@/services/rest/requireOwnService';

/** Runs before every attempt, so that a repeated request carries the latest token. */
export async function prepareRequest(
  request: InternalAxiosRequestConfig,
): Promise<InternalAxiosRequestConfig> {
  const access = await AccessInfo.currentAccess();
  request._account ??= { client: access.client, username: access.username };
  if (!isSameAccount(request._account, access)) throw new Error('Another user has logged in.');

  request.baseURL ??= serviceUrl('http', `${access.client}/webservices/api/`);
  requireOwnService(access.client, request.baseURL, request.url);

  request.headers.set({
    Authorization: getAuthorizationHeader(access),
    'Content-Type': 'application/json',
    // The services know the module by this name, on iOS too.
    'X-BAXEL-CLIENT': 'ANDROID_APP',
    'X-Project-ID': access.environmentId,
    'Accept-Language': getPreferredLanguage() ?? null,
  });
  return request;
}
