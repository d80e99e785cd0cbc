import { readFile } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';
import { sendJson } from './jsonBody';
import type { StandInService } from './StandInService';

const CONTENT_TYPES: Record<string, string> = { '.gif': 'image/gif', '.png': 'image/png' };

/** The pictures that the module shows from the network. */
export const mediaServer: StandInService = {
  path: '/media/images/',
  handle: async (request, response) => {
    const path = normalize(new URL(request.url ?? '/', 'http://localhost').pathname);
    try {
      const picture = await readFile(join(__dirname, '..', path));
      response.writeHead(200, { 'Content-Type': CONTENT_TYPES[extname(path)] }).end(picture);
    } catch {
      sendJson(response, 404, { error: 'not_found' });
    }
  },
};
