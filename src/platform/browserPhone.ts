import type { NetworkState } from '@/platform/NetworkSource';

export interface PhoneLocale {
  languageCode: string;
  languageTag: string;
}

/** The phone that the browser plays: what a device would answer about itself. */
export interface BrowserPhone {
  os: 'android' | 'ios';
  osVersion: string;
  /** The preferred languages, best first. */
  locales: PhoneLocale[];
  country: string;
  network: NetworkState;
  /** In bytes. */
  disk: { free: number; total: number };
}

let phone: BrowserPhone = {
  os: 'android',
  osVersion: '34',
  locales: [{ languageCode: 'en', languageTag: 'en-US' }],
  country: 'US',
  network: { connected: true, internetReachable: true },
  disk: { free: 32 * 2 ** 30, total: 128 * 2 ** 30 },
};
const listeners = new Set<() => void>();

export const getBrowserPhone = (): BrowserPhone => phone;

export function changeBrowserPhone(changes: Partial<BrowserPhone>): void {
  phone = { ...phone, ...changes };
  listeners.forEach((listener) => listener());
}

export function observeBrowserPhone(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}
