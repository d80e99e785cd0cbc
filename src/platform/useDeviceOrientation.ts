import { useSyncExternalStore } from 'react';
import { observeBrowserPhone } from '@/platform/browserPhone';
import { getBrowserGravity } from '@/platform/getBrowserGravity';
import type { UseDeviceOrientation } from '@/platform/MotionSource';
import { toDeviceOrientation } from '@/platform/toDeviceOrientation';

const getOrientation = () => toDeviceOrientation(getBrowserGravity());

export const useDeviceOrientation: UseDeviceOrientation = () =>
  useSyncExternalStore(observeBrowserPhone, getOrientation);
