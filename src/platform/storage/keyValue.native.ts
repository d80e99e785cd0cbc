import { createMMKV } from 'react-native-mmkv';
import type { KeyValueStore } from '@/platform/storage/KeyValueStore';

/** Opens the store with this id, or the app's default store when there is no id. */
export const openKeyValueStore = (id?: string): KeyValueStore =>
  createMMKV(id === undefined ? undefined : { id });
