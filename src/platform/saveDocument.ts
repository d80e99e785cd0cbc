import type { DocumentDownload } from '@/platform/DocumentStore';
import { files } from '@/platform/files';

/** For systems without a download manager. */
export async function saveDocument({ url, path }: DocumentDownload): Promise<void> {
  const response = await fetch(url);
  if (response.status !== 200) throw new Error(`The server answered ${response.status}`);
  await files.write(path, new Uint8Array(await response.arrayBuffer()));
}
