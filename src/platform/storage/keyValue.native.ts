import { createMMKV } from 'react-native-mmkv';
import type { KeyValueStore } from '@/platform/storage/KeyValueStore';

/** Without an id: the app's default store. */
export const openKeyValueStore = (id?: string): KeyValueStore =>
  createMMKV(id === undefined ? undefined : { id });
