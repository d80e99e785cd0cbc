import { completed } from '@/platform/databaseFile';

export interface StoredFile {
  /** Null for a folder. */
  content: Uint8Array | null;
  modifiedAt: number;
}

/** Where the browser's files lie, by path. */
export interface FileStorage {
  get(path: string): Promise<StoredFile | undefined>;
  getPaths(): Promise<string[]>;
  /** Makes all of the changes or none; null removes. */
  change(changes: Record<string, StoredFile | null>): Promise<void>;
}

/** Without a database, as in most tests, the files live as long as the process. */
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

async function openDatabaseStorage(): Promise<FileStorage> {
  const opening = indexedDB.open('mirvo-files', 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore(STORE);
  const database = await completed(opening);
  const getStore = () => database.transaction(STORE).objectStore(STORE);

  return {
    get: (path) => completed(getStore().get(path)),
    getPaths: () => completed(getStore().getAllKeys()) as Promise<string[]>,
    change: (changes) =>
      new Promise((resolve, reject) => {
        const transaction = database.transaction(STORE, 'readwrite', { durability: 'strict' });
        transaction.oncomplete = () => resolve();
        transaction.onabort = () => reject(transaction.error);
        const store = transaction.objectStore(STORE);
        for (const [path, file] of Object.entries(changes)) {
          if (file) store.put(file, path);
          else store.delete(path);
        }
      }),
  };
}
