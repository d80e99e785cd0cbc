import { useEffect } from 'react';
import { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { useUltraWide } from '@/image_recognition/camera/device/useUltraWide';
import { useCameraProtocol } from '@/image_recognition/camera/protocols/useCameraProtocol';
import { selectActiveCameraDevice } from '@/image_recognition/camera/v2/zoom/selectActiveCameraDevice';
import { ZOOM_FACTOR_TO_DEVICE, type ZoomFactor } from '@/image_recognition/state/enums/camera';
import { PhotoMode } from '@/image_recognition/state/enums/modules';
import { canUseUltraWideCamera } from '@/image_recognition/state/rules/cameraRules';

const ZOOM_SELECTOR_V2_FADE_DURATION = 280;
/** Stitched photos must show the shelf at the same size, so their lens can't be chosen. */
const ZOOM_SELECTOR_V2_PROTOCOLS = new Set<PhotoMode>([PhotoMode.SUFFICIENT, PhotoMode.HORIZONTAL]);

const selectActiveCameraDeviceByZoomFactor = (zoomFactor: ZoomFactor): void =>
  selectActiveCameraDevice(ZOOM_FACTOR_TO_DEVICE[zoomFactor]);

export interface ZoomSelectorV2Options {
  disabled?: boolean;
  /** Whether the toolbar's settings cover the selector. */
  isAuxiliaryMenuOpen?: boolean;
}

export function useZoomSelectorV2({
  disabled = false,
  isAuxiliaryMenuOpen = false,
}: ZoomSelectorV2Options) {
  const { protocol } = useCameraProtocol();
  const { isUltraWideSupported } = useUltraWide();
  const opacity = useSharedValue(1);

  useEffect(() => {
    const duration = ZOOM_SELECTOR_V2_FADE_DURATION;
    opacity.set(withTiming(isAuxiliaryMenuOpen ? 0 : 1, { duration }));
  }, [isAuxiliaryMenuOpen, opacity]);

  return {
    animatedStyle: useAnimatedStyle(() => ({ opacity: opacity.get() })),
    isVisible: canUseUltraWideCamera() && ZOOM_SELECTOR_V2_PROTOCOLS.has(protocol),
    pointerEvents: isAuxiliaryMenuOpen ? ('none' as const) : ('auto' as const),
    zoomSelectorProps: {
      disabled,
      isUltraWideCameraAvailable: isUltraWideSupported,
      onChange: selectActiveCameraDeviceByZoomFactor,
      photoMode: protocol,
    },
  };
}
