import { useEffect, useState } from 'react';
import { Image } from 'react-native';
import { widthPercentageToDP } from '@/image_recognition/components/screenScale';
import type { Size } from '@/platform/pictures/ImageTransform';
import { useImageUri } from '@/platform/pictures/useImageUri';

const NO_SIZE: Size = { width: 0, height: 0 };
const WINDOW_WIDTH = widthPercentageToDP('100%');

/** The size at which the photo is as wide as the screen; zero until it is known. */
export function useNaturalSize(uri: string): Size {
  const source = useImageUri(uri);
  const [measured, setMeasured] = useState<Size & { source?: string }>(NO_SIZE);

  useEffect(() => {
    if (!source) return;
    let isWanted = true;
    Image.getSize(
      source,
      (width, height) =>
        isWanted &&
        setMeasured({ source, width: WINDOW_WIDTH, height: (height * WINDOW_WIDTH) / width }),
      // A photo that can't be read keeps the size 0, which leaves its space to the others.
      () => {},
    );
    return () => {
      isWanted = false;
    };
  }, [source]);

  return measured.source === source ? measured : NO_SIZE;
}
