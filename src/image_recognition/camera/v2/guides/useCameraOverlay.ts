import { useCallback, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { useDeviceOrientation } from '@/image_recognition/camera/device/useDeviceOrientation';
import { useCameraProtocol } from '@/image_recognition/camera/protocols/useCameraProtocol';
import { useFreezerProtocol } from '@/image_recognition/camera/protocols/useFreezerProtocol';
import { useInsufficientProtocol } from '@/image_recognition/camera/protocols/useInsufficientProtocol';
import { ScreenOrientation } from '@/image_recognition/state/enums/camera';

export function useCameraOverlay() {
  const { protocol } = useCameraProtocol();
  const { orientation } = useDeviceOrientation();
  const { hasCorrectOrientation: isFreezerOrientation } = useFreezerProtocol();
  const { hasCorrectOrientation: isInsufficientOrientation } = useInsufficientProtocol();
  const [screen, setScreen] = useState({ width: 0, height: 0 });

  const onLayout = useCallback(({ nativeEvent }: LayoutChangeEvent): void => {
    const { width, height } = nativeEvent.layout;
    setScreen((known) =>
      known.width === width && known.height === height ? known : { width, height },
    );
  }, []);

  return {
    protocol,
    screen,
    isPortraitOrientation: orientation === ScreenOrientation.PORTRAIT,
    isFreezerOrientation,
    isInsufficientOrientation,
    onLayout,
  };
}
