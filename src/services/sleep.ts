import { delay } from '@/platform/json';

export const sleep = (seconds: number): Promise<void> => delay(seconds * 1000);
