import { openKeyValueStore } from '@/platform/keyValue';

export const keyValueStorage = openKeyValueStore();
