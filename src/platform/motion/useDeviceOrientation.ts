import { useEffect, useState } from 'react';
import { observeBrowserPhone } from '@/platform/browserPhone';
import { getBrowserGravity } from '@/platform/motion/getBrowserGravity';
import type { UseDeviceOrientation } from '@/platform/motion/MotionSource';
import { toDeviceOrientation } from '@/platform/motion/toDeviceOrientation';

export const useDeviceOrientation: UseDeviceOrientation = () => {
  const [orientation, setOrientation] = useState(() => toDeviceOrientation(getBrowserGravity()));
  useEffect(
    () =>
      observeBrowserPhone(() => {
        const gravity = getBrowserGravity();
        setOrientation((previous) => toDeviceOrientation(gravity, previous));
      }),
    [],
  );
  return orientation;
};
