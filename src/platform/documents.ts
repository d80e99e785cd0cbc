import type { DocumentStore } from '@/platform/DocumentStore';
import { files } from '@/platform/files';
import { isAndroid } from '@/platform/os';
import { saveDocument } from '@/platform/saveDocument';

export const documents: DocumentStore = {
  getPath: async (name) => `${isAndroid() ? '/downloads' : files.documentsFolder}/${name}`,
  download: saveDocument,
  async open(path, mimeType) {
    const content = await files.read(path);
    const address = URL.createObjectURL(new Blob([content], { type: mimeType }));
    if (!window.open(address)) throw new Error('The browser opened no window');
  },
};
