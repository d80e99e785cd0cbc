import { useEffect } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { getBrowserPhone, observeBrowserPhone } from '@/platform/browserPhone';
import { getBrowserGravity } from '@/platform/motion/getBrowserGravity';
import type { UseGravity, Vector } from '@/platform/motion/MotionSource';

const NO_SENSOR: Vector = { x: 0, y: 0, z: 0 };

const readSensor = () => (getBrowserPhone().hasGravitySensor ? getBrowserGravity() : NO_SENSOR);

export const useGravity: UseGravity = () => {
  const gravity = useSharedValue(readSensor());
  useEffect(() => observeBrowserPhone(() => gravity.set(readSensor())), [gravity]);
  return gravity;
};
