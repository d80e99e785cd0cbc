import { readFile } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';
import { sendJson } from './jsonBody';
import type { StandInService } from './StandInService';

const CONTENT_TYPES: Record<string, string> = {
  '.gif': 'image/gif',
  '.jpg': 'image/jpeg',
  '.pdf': 'application/pdf',
  '.png': 'image/png',
};

/** The pictures and documents that the module shows from the network. */
export const mediaServer: StandInService = {
  path: '/media/',
  handle: async (request, response) => {
    const path = normalize(new URL(request.url ?? '/', 'http://localhost').pathname);
    try {
      const file = await readFile(join(__dirname, '..', path));
      const headers = {
        'Content-Type': CONTENT_TYPES[extname(path)],
        'Content-Length': file.length,
      };
      response.writeHead(200, headers).end(file);
    } catch {
      sendJson(response, 404, { error: 'not_found' });
    }
  },
};
