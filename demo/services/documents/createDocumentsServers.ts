import { createPhotoDashboard } from '../../data/createPhotoDashboard';
import { shelfPicture } from '../../gallery/shelfPicture';
import { readJson, sendJson } from '../jsonBody';
import type { StandInService } from '../StandInService';
import type { CloudDocumentsService } from './CloudDocumentsService';

const PHOTO = '/documents/shelf.svg';

/** The cloud's documents, with a dashboard for every promoter, and the dashboard's photo. */
export const createDocumentsServers = (service: CloudDocumentsService): StandInService[] => [
  {
    path: PHOTO,
    handle: (_request, response) => {
      const [, drawing] = shelfPicture.uri.split(',');
      response.writeHead(200, { 'Content-Type': 'image/svg+xml' }).end(decodeURIComponent(drawing));
    },
  },
  {
    path: '/documents/',
    handle: async (request, response) => {
      const { method = '', url = '', headers } = request;
      const fields = method === 'GET' ? {} : await readJson(request);
      const [, document] = /dashData%2F.+%2F(\w+)$/.exec(url) ?? [];
      const dashboard = createPhotoDashboard(`http://${headers.host}${PHOTO}`);
      sendJson(response, 200, service.answer(method, url, fields) ?? dashboard[document] ?? null);
    },
  },
];
