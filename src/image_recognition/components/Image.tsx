import { Image as ExpoImage, type ImageProps as ExpoImageProps } from 'expo-image';
import { useImageUri } from '@/platform/pictures/useImageUri';

export interface ImageProps extends ExpoImageProps {
  /** A packaged picture, or the address of a picture or photo. */
  source: number | { uri: string };
}

/** Shows packaged pictures, addresses and the photos on this device; animations play. */
export function Image({ source, ...props }: ImageProps) {
  const uri = useImageUri(typeof source === 'number' ? '' : source.uri);
  // Until a browser has opened the photo, it would draw the frame of a missing picture.
  const address = uri === undefined ? null : { uri };
  return <ExpoImage {...props} source={typeof source === 'number' ? source : address} />;
}
