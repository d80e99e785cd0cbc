import { browserCameras } from '@/platform/camera/browserCameras';
import type { CameraDevice, CameraPermission, ReadCode } from '@/platform/camera/CameraSource';
import type { SystemAlertContent } from '@/platform/AlertContent';
import type { NetworkState } from '@/platform/network/NetworkSource';

export interface PhoneLocale {
  languageCode: string;
  languageTag: string;
}

/** The phone that the browser plays: everything that a real device would answer. */
export interface BrowserPhone {
  os: 'android' | 'ios';
  osVersion: string;
  /** The preferred languages, best first. */
  locales: PhoneLocale[];
  country: string;
  /** A connected network without a type counts as Wi-Fi. */
  network: Omit<NetworkState, 'type'> & Partial<NetworkState>;
  /** The free and the total storage in bytes. */
  disk: { free: number; total: number };
  /** The size of the working memory in bytes. */
  memory: number;
  isEmulator: boolean;
  cameras: CameraDevice[];
  cameraPermission: CameraPermission;
  /** The barcode in front of the camera. */
  shownCode?: ReadCode;
  /**
   * How the phone is held, in degrees. `turn` counts counter-clockwise: at 90 the phone's top points
   * to the left. `tilt`: at 90 the phone lies on its back.
   */
  held: { turn: number; tilt: number };
  hasGravitySensor: boolean;
  /** The system's dialog that is open. */
  alert?: SystemAlertContent;
  /** The last page of the system's settings that the module has opened. */
  shownSettings?: 'wifi';
}

let phone: BrowserPhone = {
  os: 'android',
  osVersion: '34',
  locales: [{ languageCode: 'en', languageTag: 'en-US' }],
  country: 'US',
  network: { connected: true, internetReachable: true },
  disk: { free: 32 * 2 ** 30, total: 128 * 2 ** 30 },
  memory: 8 * 2 ** 30,
  isEmulator: false,
  cameras: browserCameras.separate,
  cameraPermission: 'granted',
  held: { turn: 0, tilt: 0 },
  hasGravitySensor: true,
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
