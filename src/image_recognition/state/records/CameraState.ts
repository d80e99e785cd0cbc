import type { RefObject } from 'react';
import type { CameraDevice, CameraHandle } from '@/platform/camera/CameraSource';

/** Undefined until a camera has been chosen, null when the phone has none that fits. */
export type ActiveCameraDevice = CameraDevice | null | undefined;

export type CameraRef = RefObject<CameraHandle | null>;

export interface AngleReading {
  /** How far the phone is turned or tilted, in degrees. */
  rotation: number;
  status: 'IDEAL' | 'BAD' | 'OUT_OF_RANGE';
}

export interface CameraSetting {
  available: boolean;
  status: 'ON' | 'OFF';
}

export type CameraSettings = Record<'flash' | 'exposure' | 'angleGuide', CameraSetting>;
