import { settings } from '@/platform/settings';
import type { CloudFields } from '@/platform/cloud/DocumentCloud';
import { testNetwork } from '../testNetwork';
import { CloudDocumentsService } from './CloudDocumentsService';

/** An empty document cloud that answers the module's requests until the test ends. */
export function connectCloudDocuments(): CloudDocumentsService {
  const service = new CloudDocumentsService();
  for (const method of ['GET', 'PUT', 'PATCH']) {
    testNetwork.answer(method, settings.cloudDocumentsUrl, ({ url, body }) => ({
      body: service.answer(method, url, body as CloudFields),
    }));
  }
  return service;
}
