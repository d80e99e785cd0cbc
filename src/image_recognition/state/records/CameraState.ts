import type { RefObject } from 'react';

/** What the stores need to know of the camera in use. */
export interface ActiveCameraDevice {
  id: string;
}

export type CameraRef = RefObject<unknown>;

export interface AngleReading {
  /** In degrees. */
  rotation: number;
  status: 'IDEAL' | 'BAD' | 'OUT_OF_RANGE';
}

export interface CameraSetting {
  available: boolean;
  status: 'ON' | 'OFF';
}

export type CameraSettings = Record<'flash' | 'exposure' | 'angleGuide', CameraSetting>;
