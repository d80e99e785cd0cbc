import { useEffect, useState } from 'react';
import { SENSOR_DEADLINE_MS } from '@/image_recognition/camera/device/useCameraDeviceSensor';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { updateSensorOrientationUseCase } from '@/image_recognition/state/capture/sessionSetters';
import { SensorOrientation } from '@/image_recognition/state/enums/camera';
import { MMKVKeys } from '@/image_recognition/state/storage/MMKVKeys';
import { useStoredBoolean } from '@/image_recognition/state/storage/useStoredBoolean';
import { useDeviceStore } from '@/image_recognition/state/stores/useDeviceStore';
import type { Vector } from '@/platform/motion/MotionSource';
import { useGravity } from '@/platform/motion/useGravity';

const log = auditLog(LoggerModules.IR_CAMERA);

const INTERVAL_MS = 500;

/**
 * Reports to the chest-freezer protocol how the phone is held, unless the promoter has turned the
 * sensor off.
 */
export function useFreezerGravitySensor(): void {
  const gravity = useGravity();
  const isWanted = useDeviceStore.use.shouldUseFreezerAccelerometer();
  const isSwitchedOff = useStoredBoolean(MMKVKeys.USER_DISABLED_FREEZER_ACCELEROMETER) === true;
  const [isMissing, setIsMissing] = useState(false);
  const isInUse = isWanted && !isSwitchedOff && !isMissing;

  useEffect(() => {
    if (!isInUse) {
      updateSensorOrientationUseCase(SensorOrientation.NOT_AVAILABLE);
      return;
    }

    log('Starting accelerometer sensor');
    let reported: SensorOrientation = SensorOrientation.UNKNOWN;
    let silence = 0;
    const read = () => {
      const orientation = classifyGravity(gravity.get());
      silence = orientation ? 0 : silence + INTERVAL_MS;
      if (silence > SENSOR_DEADLINE_MS) setIsMissing(true);
      if (!orientation || orientation === reported) return;
      reported = orientation;
      updateSensorOrientationUseCase(orientation);
    };
    read();
    const timer = setInterval(read, INTERVAL_MS);
    return () => {
      clearInterval(timer);
      log('Cleaning up accelerometer sensor');
      updateSensorOrientationUseCase(SensorOrientation.UNKNOWN);
    };
  }, [gravity, isInUse]);
}

/** Answers undefined when the sensor reports nothing. */
export function classifyGravity({ x, y, z }: Vector): SensorOrientation | undefined {
  if (!Math.hypot(x, y, z)) return undefined;
  if (Math.abs(x) <= Math.abs(y)) return SensorOrientation.OTHER_POSITION;
  return x < 0 ? SensorOrientation.LANDSCAPE_RIGHT : SensorOrientation.LANDSCAPE_LEFT;
}
