import { useState } from 'react';
import { clamp } from '@/image_recognition/camera/controls/focus/exposureScale';
import type { CameraDevice } from '@/platform/camera/CameraSource';
import { useFollowingState } from '@/ui/hooks/useFollowingState';

interface ExposureOptions {
  step?: number;
  preferredExposure?: number;
}

const USUAL_RANGE = { minExposure: -2, maxExposure: 2 };

/** The brightness of the camera's picture, in the device's own unit. */
export function useCameraExposure(
  device: CameraDevice | undefined,
  { step, preferredExposure }: ExposureOptions = {},
) {
  const { minExposure = USUAL_RANGE.minExposure, maxExposure = USUAL_RANGE.maxExposure } =
    device ?? USUAL_RANGE;
  const isExposureSupported =
    device?.minExposure !== undefined &&
    device.maxExposure !== undefined &&
    device.minExposure !== device.maxExposure;
  const middle = (minExposure + maxExposure) / 2;

  const [preferred, setPreferred] = useFollowingState(preferredExposure);
  const [isShown, setIsShown] = useState(false);
  const [animationKey, setAnimationKey] = useState(0);
  // After a change to a device without exposure, the slider stays hidden until it is asked for
  // again.
  if (isShown && !isExposureSupported) setIsShown(false);

  const appliedExposure = clamp(preferred ?? middle, minExposure, maxExposure);
  const isExposureVisible = isShown && isExposureSupported;
  return {
    appliedExposure,
    displayExposure: appliedExposure,
    minExposure,
    maxExposure,
    step,
    isExposureSupported,
    isExposureVisible,
    animationKey,
    exposureSliderProps: {
      min: minExposure,
      max: maxExposure,
      value: appliedExposure,
      step,
      isVisible: isExposureVisible,
      animationKey,
      onValueChange: setPreferred,
    },
    showExposure() {
      if (!isExposureSupported) return;
      setIsShown(true);
      setAnimationKey((key) => key + 1);
    },
    hideExposure: () => setIsShown(false),
    resetExposure() {
      setPreferred(middle);
      setAnimationKey((key) => key + 1);
    },
    setExposure: setPreferred,
  };
}
