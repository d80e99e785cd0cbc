/** Small values that outlive the app. Reading what was never set answers undefined. */
export interface KeyValueStore {
  set(key: string, value: string | number | boolean): void;
  getString(key: string): string | undefined;
  getNumber(key: string): number | undefined;
  getBoolean(key: string): boolean | undefined;
  remove(key: string): void;
  /** Runs the listener with the key of each value that is written or removed. */
  addOnValueChangedListener(listener: (key: string) => void): { remove(): void };
}
