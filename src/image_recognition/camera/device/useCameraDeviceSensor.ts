import { useCallback, useEffect, useRef, useState } from 'react';
import { useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { normalizeVector, type SensorRecord } from '@/image_recognition/camera/device/angleRules';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import type { Vector } from '@/platform/motion/MotionSource';
import { useGravity } from '@/platform/motion/useGravity';

const NO_READING: SensorRecord = { x: 0, y: 0, z: 0, available: false };

/** A phone whose sensor has reported nothing within this time has no such sensor. */
export const SENSOR_DEADLINE_MS = 1000;

/** About a tenth of a degree. No hand is steadier, so smaller movements don't count. */
const NOISE = 0.002;

/** The direction of gravity, measured as long as the calling component is mounted. */
export function useCameraDeviceSensor(): SensorRecord {
  const gravity = useGravity();
  const [record, setRecord] = useState(NO_READING);
  const deadline = useRef<ReturnType<typeof setTimeout>>(undefined);

  const read = useCallback((vector: Vector): void => {
    const direction = normalizeVector(vector);
    if (direction) {
      clearTimeout(deadline.current);
      deadline.current = undefined;
      setRecord((held) => mergeRecord(held, { ...direction, available: true }));
      return;
    }
    deadline.current ??= setTimeout(() => {
      auditLog(LoggerModules.IR_SENSORS).error('Gravity sensor is not available on this device.');
      setRecord(NO_READING);
    }, SENSOR_DEADLINE_MS);
  }, []);
  useEffect(() => () => clearTimeout(deadline.current), []);

  useAnimatedReaction(
    () => gravity.value,
    (vector) => {
      scheduleOnRN(read, { x: vector.x, y: vector.y, z: vector.z });
    },
    [gravity, read],
  );
  return record;
}

/** Keeps the old record while the phone doesn't move, so that React doesn't render again. */
function mergeRecord(held: SensorRecord, next: SensorRecord): SensorRecord {
  const movement = Math.hypot(held.x - next.x, held.y - next.y, held.z - next.z);
  return held.available && movement < NOISE ? held : next;
}
