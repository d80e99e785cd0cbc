import { openKeyValueStore } from '@/platform/storage/keyValue';

export const keyValueStorage = openKeyValueStore();
