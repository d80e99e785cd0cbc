import { completed } from '@/platform/storage/databaseFile';

export interface StoredFile {
  /** The file's content; null for a folder. */
  content: Uint8Array | null;
  modifiedAt: number;
}

/** Keeps the browser's files by their paths. */
export interface FileStorage {
  get(path: string): Promise<StoredFile | undefined>;
  getPaths(): Promise<string[]>;
  /** Makes all of the changes or none; null as a new value removes the file. */
  change(changes: Record<string, StoredFile | null>): Promise<void>;
}

/** Without a database, as in most tests, the files last as long as the process. */
export const openFileStorage = async (): Promise<FileStorage> =>
  typeof indexedDB === 'undefined' ? createMemoryStorage() : openDatabaseStorage();

function createMemoryStorage(): FileStorage {
  const files = new Map<string, StoredFile>();
  return {
    get: async (path) => files.get(path),
    getPaths: async () => [...files.keys()],
    async change(changes) {
      for (const [path, file] of Object.entries(changes)) {
        if (file) files.set(path, file);
        else files.delete(path);
      }
    },
  };
}

const STORE = 'files';
const CACHE = '/cache/';
/** A new photo is read several times in a row: the newest files are also kept in memory. */
const REMEMBERED_FILES = 4;

async function openDatabaseStorage(): Promise<FileStorage> {
  const opening = indexedDB.open('mirvo-files', 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore(STORE);
  const database = await completed(opening);
  const getStore = () => database.transaction(STORE).objectStore(STORE);
  const latest = new Map<string, StoredFile>();
  const remember = (path: string, file: StoredFile | null) => {
    latest.delete(path);
    if (file) latest.set(path, file);
    const [oldest] = latest.keys();
    if (latest.size > REMEMBERED_FILES) latest.delete(oldest);
  };

  return {
    get: async (path) => latest.get(path) ?? completed(getStore().get(path)),
    getPaths: () => completed(getStore().getAllKeys()) as Promise<string[]>,
    change: (changes) =>
      new Promise((resolve, reject) => {
        // Files of the cache may get lost, so their writing doesn't wait for the disk.
        const isCache = Object.keys(changes).every((path) => path.startsWith(CACHE));
        const durability = isCache ? 'relaxed' : 'strict';
        const transaction = database.transaction(STORE, 'readwrite', { durability });
        transaction.oncomplete = () => {
          Object.entries(changes).forEach(([path, file]) => remember(path, file));
          resolve();
        };
        transaction.onabort = () => reject(transaction.error);
        const store = transaction.objectStore(STORE);
        for (const [path, file] of Object.entries(changes)) {
          if (file) store.put(file, path);
          else store.delete(path);
        }
      }),
  };
}
