import { useSyncExternalStore } from 'react';
import { observeBrowserPhone } from '@/platform/browserPhone';
import { getBrowserGravity } from '@/platform/motion/getBrowserGravity';
import type { UseDeviceOrientation } from '@/platform/motion/MotionSource';
import { toDeviceOrientation } from '@/platform/motion/toDeviceOrientation';

const getOrientation = () => toDeviceOrientation(getBrowserGravity());

export const useDeviceOrientation: UseDeviceOrientation = () =>
  useSyncExternalStore(observeBrowserPhone, getOrientation);
