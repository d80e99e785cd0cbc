import { useState } from 'react';
import { useAnimatedReaction, useSharedValue } from 'react-native-reanimated';
import { useOrientation, type CameraOrientation } from 'react-native-vision-camera';
import { scheduleOnRN } from 'react-native-worklets';
import type { DeviceOrientation, UseDeviceOrientation } from '@/platform/motion/MotionSource';
import { toDeviceOrientation } from '@/platform/motion/toDeviceOrientation';
import { useGravity } from '@/platform/motion/useGravity';
import { isAndroid } from '@/platform/os';

/** The camera library swaps left and right on Android. */
const WITHOUT_GRAVITY: Record<CameraOrientation, DeviceOrientation> = {
  up: 'PORTRAIT',
  down: 'PORTRAIT-UPSIDEDOWN',
  right: 'LANDSCAPE-LEFT',
  left: 'LANDSCAPE-RIGHT',
};

export const useDeviceOrientation: UseDeviceOrientation = () => {
  const gravity = useGravity();
  const known = useSharedValue<DeviceOrientation>('UNKNOWN');
  const [orientation, setOrientation] = useState<DeviceOrientation>('UNKNOWN');
  useAnimatedReaction(
    () => toDeviceOrientation(gravity.value, known.get()),
    (next) => {
      if (next === known.get()) return;
      known.set(next);
      scheduleOnRN(setOrientation, next);
    },
  );

  const isUntold = orientation === 'UNKNOWN' && isAndroid();
  const side = useOrientation(isUntold ? 'device' : undefined);
  return isUntold && side ? WITHOUT_GRAVITY[side] : orientation;
};
