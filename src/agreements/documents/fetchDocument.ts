import { createUuid } from '@/platform/createUuid';
import { fetchFile } from '@/platform/files/fetchFile';
import { files } from '@/platform/files/files';
import { getOrigin } from '@/platform/network/getOrigin';
import { serviceUrl } from '@/platform/network/serviceUrl';

export interface DocumentSource {
  fileName?: string;
  fileUrl?: string;
}

/**
 * The path of an agreement's document on this phone, fetched when it isn't there yet. Documents of
 * different agreements can have the same name: a note beside the file says where it came from.
 */
export async function fetchDocument(
  { fileName = '', fileUrl = '' }: DocumentSource,
  options: { signal: AbortSignal; onProgress: (received: number, total: number) => void },
): Promise<string> {
  const name = getLastComponent(fileName);
  if (!name) throw new Error(`"${fileName}" is no file's name`);
  if (!getOrigin(fileUrl)) throw new Error('The document has no address');

  const path = `${files.documentsFolder}/${name}`;
  // The address's query can hold a signature that changes each time.
  const [source] = fileUrl.split(/[?#]/, 1);
  if (await isStored(path, source)) return path;

  const content = await fetchFile(serviceUrl('http', fileUrl), options);
  await store(path, source, content);
  return path;
}

/** The file's name without any folders, which could lead out of the documents folder. */
function getLastComponent(fileName: string): string {
  const name = fileName.split(/[/\\]/).at(-1)?.trim() ?? '';
  return ['.', '..'].includes(name) ? '' : name;
}

const getNotePath = (path: string): string => `${path}.source`;

async function isStored(path: string, source: string): Promise<boolean> {
  const info = await files.getInfo(path);
  if (!info) return false;
  if (info.isFolder) throw new Error(`${path} is a folder`);
  const notePath = getNotePath(path);
  if (!(await files.getInfo(notePath))) return true;
  return new TextDecoder().decode(await files.read(notePath)) === source;
}

/** The file is moved last, so that an interruption never leaves it with another file's note. */
async function store(path: string, source: string, content: Uint8Array): Promise<void> {
  const temporaryPath = `${files.cacheFolder}/${createUuid()}.download`;
  await files.write(temporaryPath, content);
  try {
    await removeIfPresent(path);
    await removeIfPresent(getNotePath(path));
    await files.write(getNotePath(path), new TextEncoder().encode(source));
    await files.move(temporaryPath, path);
  } catch (error) {
    await removeIfPresent(temporaryPath);
    throw error;
  }
}

async function removeIfPresent(path: string): Promise<void> {
  if (await files.getInfo(path)) await files.remove(path);
}
