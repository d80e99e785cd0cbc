import { accessTokens } from './accessTokens';
import { readJson, sendJson } from './jsonBody';
import type { StandInService } from './StandInService';

/** Trades expired access tokens for new ones. */
export const authGateway: StandInService = {
  path: '/auth/api/token/refresh',
  handle: async (request, response) => {
    const { refreshToken } = await readJson(request);
    const accessToken = accessTokens.renew(refreshToken);
    if (accessToken) sendJson(response, 200, { accessToken });
    else {
      sendJson(response, 401, {
        error: 'invalid_refresh_token',
        error_description: 'The refresh token is unknown.',
      });
    }
  },
};
