import { useEffect } from 'react';
import { parseOrientationTypeToCameraModeType } from '@/image_recognition/camera/device/parseOrientationTypeToCameraModeType';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { ScreenOrientation } from '@/image_recognition/state/enums/camera';
import { appOrientation } from '@/image_recognition/state/signals/sessionSignals';
import { setSignalAsync } from '@/image_recognition/state/signals/setSignalAsync';
import { lockInterface } from '@/platform/motion/lockInterface';
import type { DeviceOrientation } from '@/platform/motion/MotionSource';
import { useDeviceOrientation } from '@/platform/motion/useDeviceOrientation';

const lock = (orientation: 'PORTRAIT' | 'LANDSCAPE-LEFT') => () =>
  void lockInterface(orientation).catch(logError);
const locks = { lockToPortrait: lock('PORTRAIT'), lockToLandscapeLeft: lock('LANDSCAPE-LEFT') };

/** Keeps `appOrientation` up to date while a camera screen is open. */
export function useOrientation() {
  const orientation = useDeviceOrientation();
  useEffect(() => follow(orientation), [orientation]);
  useEffect(() => () => setSignalAsync(appOrientation, ScreenOrientation.PORTRAIT), []);
  return locks;
}

function follow(orientation: DeviceOrientation): void {
  const parsed = parseOrientationTypeToCameraModeType(orientation);
  if (parsed) setSignalAsync(appOrientation, parsed);
}

function logError(error: unknown): void {
  auditLog(LoggerModules.IR_ORIENTATION).error(`Orientation error: ${error}`);
}
