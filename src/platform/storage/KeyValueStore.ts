/** Keeps small values on the device. The value of a key that was never set is undefined. */
export interface KeyValueStore {
  set(key: string, value: string | number | boolean): void;
  getString(key: string): string | undefined;
  getNumber(key: string): number | undefined;
  getBoolean(key: string): boolean | undefined;
  remove(key: string): void;
  getAllKeys(): string[];
  /** Calls the listener with the key of each value that is written or removed. */
  addOnValueChangedListener(listener: (key: string) => void): { remove(): void };
}
