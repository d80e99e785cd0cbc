import { delay } from '@/platform/delay';

export const sleep = (seconds: number): Promise<void> => delay(seconds * 1000);
