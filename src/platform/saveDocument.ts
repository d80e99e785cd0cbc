import type { DocumentDownload } from '@/platform/DocumentStore';
import { fetchFile } from '@/platform/fetchFile';
import { files } from '@/platform/files';

/** Downloads a document without a download manager, which only Android has. */
export const saveDocument = async ({ url, path }: DocumentDownload): Promise<void> =>
  files.write(path, await fetchFile(url));
