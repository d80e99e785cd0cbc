import { accessTokens } from './accessTokens';
import { RestFailure } from './RestRoute';
import { restRoutes } from './restRoutes';
import { sendJson } from './jsonBody';
import type { StandInService } from './StandInService';

/** The REST services. They answer only requests with a valid access token. */
export const restGateway: StandInService = {
  path: '/',
  handle: async (request, response) => {
    const { pathname, searchParams: query } = new URL(request.url ?? '/', 'http://localhost');
    if (!accessTokens.accepts(request)) {
      sendJson(response, 401, { error: 'invalid_token' });
      return;
    }
    for (const { method, path, answer } of restRoutes) {
      const match = method === request.method && path.exec(pathname);
      if (!match) continue;
      try {
        sendJson(response, 200, await answer({ params: { ...match.groups }, query, request }));
      } catch (error) {
        if (!(error instanceof RestFailure)) throw error;
        sendJson(response, error.status, { error: error.message });
      }
      return;
    }
    sendJson(response, 404, { error: 'not_found', path: `${request.method} ${request.url}` });
  },
};
