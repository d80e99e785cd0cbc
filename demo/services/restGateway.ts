import { sendJson } from './sendJson';
import type { StandInService } from './StandInService';

/** The REST services. */
export const restGateway: StandInService = {
  path: '/',
  handle: (request, response) => {
    sendJson(response, 404, { error: 'not_found', path: `${request.method} ${request.url}` });
  },
};
