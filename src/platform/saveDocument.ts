import type { DocumentDownload } from '@/platform/DocumentStore';
import { fetchFile } from '@/platform/fetchFile';
import { files } from '@/platform/files';

/** For systems without a download manager. */
export const saveDocument = async ({ url, path }: DocumentDownload): Promise<void> =>
  files.write(path, await fetchFile(url));
