import { type AxiosError, type AxiosResponse, isAxiosError } from 'axios';
import { delay } from '@/platform/delay';
import { getErrorMessage } from '@/services/getErrorMessage';
import { AccessInfo, Logger, SupportService } from '@/services/host/hostModules';
import { isSameAccount } from '@/services/isSameAccount';
import { authClient } from '@/services/rest/authClient';
import {
  EAuthErrorCodes,
  InvalidRequestException,
  type RefreshErrorBody,
  RefreshTokenException,
} from '@/services/rest/refreshRefusals';

const TIMEOUT_MS = 20_000;
/** A host that never answers the log-out must not keep the refused requests waiting. */
const LOG_OUT_LIMIT_MS = 10_000;

/**
 * Trades the expired access token for a new one, which the host stores. Without the host's
 * tokens it fails with the refusal that made the refresh necessary.
 */
export async function refreshAccessToken(firstRefusal: AxiosError): Promise<string> {
  const access = await AccessInfo.currentAccess();
  const { refreshToken, accessToken, client } = access;
  if (!refreshToken || !accessToken || !client) throw firstRefusal;

  const [tenantName] = client.split('.', 1);
  const body = { refreshToken, accessToken, tenantName };
  const answer = authClient.post('api/token/refresh', body, { timeout: TIMEOUT_MS });
  await answer.catch(() => undefined);
  // Another user may have logged in meanwhile, who must neither get this token nor be logged out.
  if (!isSameAccount(access, await AccessInfo.currentAccess())) throw firstRefusal;

  const newToken = await readToken(answer);
  await AccessInfo.updateAccessToken(newToken);
  return newToken;
}

async function readToken(answer: Promise<AxiosResponse>): Promise<string> {
  try {
    const { data } = await answer;
    if (typeof data?.accessToken === 'string' && data.accessToken) return data.accessToken;
  } catch (error) {
    if (isAxiosError<RefreshErrorBody>(error) && error.response?.status === 401) {
      throw await logOut(error, error.response.data);
    }
    throw error;
  }
  throw new Error('The token refresh was answered without an access token.');
}

/** Logs out the user whom the gateway refused. Returns the error for the waiting requests. */
async function logOut(refusal: AxiosError, body: RefreshErrorBody | undefined): Promise<Error> {
  try {
    if (!body) throw new Error('The answer has no body.');
    if (body.error === EAuthErrorCodes.INVALID_REFRESH_TOKEN) {
      await Promise.race([SupportService.logoutWithoutClearData(), delay(LOG_OUT_LIMIT_MS)]);
      return new RefreshTokenException(body);
    }
    await Promise.race([SupportService.logoutApp(), delay(LOG_OUT_LIMIT_MS)]);
    return new InvalidRequestException(body);
  } catch (error) {
    Logger.logErrorMessage(
      'AXIOS_API_CLIENT: Failed to parse refresh token error response',
      getErrorMessage(error),
    );
    return refusal;
  }
}
