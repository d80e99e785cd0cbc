import type { KeyValueStore } from '@/platform/storage/KeyValueStore';

/** Used without a page, as in most tests: the values last as long as the process. */
const memory = new Map<string, string>();
const memoryStorage: Pick<Storage, 'getItem' | 'setItem' | 'removeItem'> = {
  getItem: (key) => memory.get(key) ?? null,
  setItem: (key, text) => void memory.set(key, text),
  removeItem: (key) => void memory.delete(key),
};

const listeners = new Map<string, Set<(key: string) => void>>();

/** Opens the store with this id, or the app's default store when there is no id. */
export function openKeyValueStore(id = 'default'): KeyValueStore {
  const storage = globalThis.localStorage ?? memoryStorage;
  const nameOf = (key: string) => `${id}/${key}`;
  const read = (key: string): unknown => JSON.parse(storage.getItem(nameOf(key)) ?? 'null');
  const ownListeners = listeners.get(id) ?? new Set();
  listeners.set(id, ownListeners);
  const tell = (key: string) => ownListeners.forEach((listener) => listener(key));

  return {
    set(key, value) {
      storage.setItem(nameOf(key), JSON.stringify(value));
      tell(key);
    },
    getString: (key) => pick(read(key), 'string'),
    getNumber: (key) => pick(read(key), 'number'),
    getBoolean: (key) => pick(read(key), 'boolean'),
    remove(key) {
      storage.removeItem(nameOf(key));
      tell(key);
    },
    getAllKeys: () =>
      (globalThis.localStorage ? Object.keys(localStorage) : [...memory.keys()])
        .filter((name) => name.startsWith(nameOf('')))
        .map((name) => name.slice(nameOf('').length)),
    addOnValueChangedListener(listener) {
      ownListeners.add(listener);
      return { remove: () => void ownListeners.delete(listener) };
    },
  };
}

interface Types {
  string: string;
  number: number;
  boolean: boolean;
}

const pick = <Type extends keyof Types>(value: unknown, type: Type): Types[Type] | undefined =>
  typeof value === type ? (value as Types[Type]) : undefined;
