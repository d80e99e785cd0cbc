import { useCallback, useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { rotateImage } from '@/image_recognition/files/ImageUtils';
import { ScreenOrientation } from '@/image_recognition/state/enums/camera';
import type { Size } from '@/platform/pictures/ImageTransform';

const QUALITY = 85;

interface PhotoPreviewOptions {
  uri: string;
  /** How the phone is held; the screen itself stays upright. */
  orientation: ScreenOrientation;
}

/** Rotates a photo with the phone and reduces it to the size of the box that shows it. */
export function usePhotoPreview({ uri, orientation }: PhotoPreviewOptions) {
  const [isOpacityActive, setIsOpacityActive] = useState(false);
  const [size, setSize] = useState<Size>();
  const [turnedURI, setTurnedURI] = useState<string>();
  const isPortraitOrientation = orientation === ScreenOrientation.PORTRAIT;
  const isLandscapeLeftOrientation = orientation === ScreenOrientation.LANDSCAPE_LEFT;

  useEffect(() => {
    if (!size || isPortraitOrientation) return;
    let isLatest = true;
    rotateImage({
      uri,
      width: size.width,
      height: size.height,
      rotate: isLandscapeLeftOrientation ? 90 : -90,
      quality: QUALITY,
      options: { mode: 'cover', onlyScaleDown: true },
    }).then(
      (turned) => {
        if (isLatest) setTurnedURI(turned.uri);
      },
      // The preview is only a help: the camera works without the rotated photo.
      () => undefined,
    );
    return () => {
      isLatest = false;
    };
  }, [uri, size, isPortraitOrientation, isLandscapeLeftOrientation]);

  const onLayout = useCallback(({ nativeEvent }: LayoutChangeEvent): void => {
    const { width, height } = nativeEvent.layout;
    setSize((known) =>
      known?.width === width && known.height === height ? known : { width, height },
    );
  }, []);

  return {
    rotatedURI: isPortraitOrientation ? uri : turnedURI,
    isOpacityActive,
    changeIsOpacityActive: () => setIsOpacityActive((isActive) => !isActive),
    isLandscapeLeftOrientation,
    onLayout,
  };
}
