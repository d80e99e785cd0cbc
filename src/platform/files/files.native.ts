import { Directory, File, Paths } from 'expo-file-system';
import { createUuid } from '@/platform/createUuid';
import type { FileSystem } from '@/platform/files/FileSystem';
import { plainPath } from '@/platform/files/plainPath';

const cacheFolder = toPath(Paths.cache.uri);

export const files: FileSystem = {
  documentsFolder: toPath(Paths.document.uri),
  cacheFolder,

  async getInfo(path) {
    const { exists, isDirectory } = Paths.info(toUri(path));
    if (!exists) return null;
    if (isDirectory) return { isFolder: true, size: 0, modifiedAt: 0 };
    // A file whose age the system doesn't know counts as new, so that it isn't cleared away.
    const { size, lastModified } = new File(toUri(path));
    return { isFolder: false, size, modifiedAt: lastModified ?? Date.now() };
  },

  list: async (folder) => new Directory(toUri(folder)).list().map(({ name }) => name),

  read: async (path) => new File(toUri(path)).bytes(),

  async write(path, content) {
    const unfinished = new File(toUri(`${cacheFolder}/${createUuid()}.unfinished`));
    try {
      unfinished.write(content);
      // On a full disk Android writes what fits and says nothing.
      if (unfinished.size !== content.length) throw new Error(`${path} could not be written whole`);
      await unfinished.move(new File(toUri(path)));
    } catch (error) {
      if (unfinished.exists) unfinished.delete();
      throw error;
    }
  },

  // All folders of the app lie on one disk, so a file is renamed in one step, never copied.
  move: (source, destination) => new File(toUri(source)).move(new File(toUri(destination))),

  async remove(path) {
    const { isDirectory } = Paths.info(toUri(path));
    (isDirectory ? new Directory(toUri(path)) : new File(toUri(path))).delete();
  },

  async createFolder(path) {
    new Directory(toUri(path)).create({ intermediates: true, idempotent: true });
  },

  getUri: async (path) => toUri(path),

  getDiskSpace: async () => ({ free: Paths.availableDiskSpace, total: Paths.totalDiskSpace }),
};

function toUri(path: string): string {
  return `file://${plainPath(path).split('/').map(encodeURIComponent).join('/')}`;
}

function toPath(uri: string): string {
  return plainPath(decodeURIComponent(uri));
}
