import { isDevMode } from '@/services/isDevMode';

export function runInDevMode(callback: () => void): void {
  if (isDevMode) callback();
}
