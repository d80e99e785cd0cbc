import { keyValueStorage } from '@/image_recognition/state/storage/keyValueStorage';

/** Runs the work, unless it has succeeded under this key before. */
export async function runOnce(key: string, work: () => unknown): Promise<void> {
  if (hasRunOnce(key)) return;
  await work();
  keyValueStorage.set(key, true);
}

export const hasRunOnce = (key: string): boolean => keyValueStorage.getBoolean(key) === true;

export const resetRunOnce = (key: string): void => keyValueStorage.remove(key);
