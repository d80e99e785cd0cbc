const STORE = 'files';

export const completed = <T>(request: IDBRequest<T>) =>
  new Promise<T>((resolve, reject) => {
    request.onsuccess = () => resolve(request.result);
    request.onerror = () => reject(request.error);
  });

/** Opens the browser's storage for the database file; null without one, as in most tests. */
export async function openDatabaseFile(name = 'default.db') {
  if (typeof indexedDB === 'undefined') return null;

  const opening = indexedDB.open('mirvo', 1);
  opening.onupgradeneeded = () => opening.result.createObjectStore(STORE);
  const storage = await completed(opening);
  const content: Uint8Array | undefined = await completed(
    storage.transaction(STORE).objectStore(STORE).get(name),
  );

  return {
    content,
    write(newContent: Uint8Array): void {
      const transaction = storage.transaction(STORE, 'readwrite');
      transaction.objectStore(STORE).put(newContent, name);
      // Makes it likelier that the write ends if the page is closed right now.
      transaction.commit();
    },
    async putAside(newName: string): Promise<void> {
      const files = storage.transaction(STORE, 'readwrite').objectStore(STORE);
      if (await completed(files.getKey(newName))) return;
      files.put(content, newName);
      await completed(files.delete(name));
    },
    onPageHidden(listener: () => void): void {
      if (typeof document === 'undefined') return;
      document.addEventListener('visibilitychange', () => {
        if (document.visibilityState === 'hidden') listener();
      });
    },
  };
}
