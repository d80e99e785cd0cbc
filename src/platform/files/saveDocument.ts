import type { DocumentDownload } from '@/platform/files/DocumentStore';
import { fetchFile } from '@/platform/files/fetchFile';
import { files } from '@/platform/files/files';

/** Downloads a document without a download manager, which only Android has. */
export const saveDocument = async ({ url, path }: DocumentDownload): Promise<void> =>
  files.write(path, await fetchFile(url));
