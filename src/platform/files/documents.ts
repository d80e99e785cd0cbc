import type { DocumentStore } from '@/platform/files/DocumentStore';
import { files } from '@/platform/files/files';
import { saveDocument } from '@/platform/files/saveDocument';
import { isAndroid } from '@/platform/os';

export const documents: DocumentStore = {
  getPath: async (name) => `${isAndroid() ? '/downloads' : files.documentsFolder}/${name}`,
  download: saveDocument,
  async open(path, mimeType) {
    const content = await files.read(path);
    const address = URL.createObjectURL(new Blob([content], { type: mimeType }));
    if (!window.open(address)) throw new Error('The browser opened no window');
  },
};
