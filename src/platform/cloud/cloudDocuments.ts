import type { CloudApp, DocumentCloud, CloudFields } from '@/platform/cloud/DocumentCloud';
import { joinCloudPath } from '@/platform/cloud/joinCloudPath';
import { serviceUrl } from '@/platform/network/serviceUrl';
import { settings } from '@/platform/settings';

const apps = new Map<string, CloudApp>();

/** Speaks HTTP to a stand-in service, because the phones' library needs a real cloud project. */
export const cloudDocuments: DocumentCloud = {
  getApp: (name) => apps.get(name),
  registerApp: async (name) => {
    const app = { name };
    apps.set(name, app);
    return app;
  },
  getStore: () => ({
    getCollection: (...path) => {
      const getName = (document: string) => joinCloudPath([...path, document]);
      return {
        fetch: (document) => send('GET', getName(document)),
        save: async (document, fields) => void (await send('PUT', getName(document), fields)),
        merge: async (document, fields) => void (await send('PATCH', getName(document), fields)),
      };
    },
  }),
};

async function send(
  method: string,
  name: string,
  fields?: CloudFields,
): Promise<CloudFields | null> {
  const url = serviceUrl('http', `${settings.cloudDocumentsUrl}/${encodeURIComponent(name)}`);
  const response = await fetch(url, { method, body: fields && JSON.stringify(fields) });
  if (!response.ok) throw new Error(`The cloud documents answered ${response.status}`);
  return (await response.json()) as CloudFields | null;
}
