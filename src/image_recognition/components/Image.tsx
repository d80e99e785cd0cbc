import { Image as ExpoImage, type ImageProps as ExpoImageProps } from 'expo-image';
import { useImageUri } from '@/platform/pictures/useImageUri';

export interface ImageProps extends ExpoImageProps {
  /** A bundled picture, or the address of a picture or photo. */
  source: number | { uri: string };
}

/**
 * Shows bundled pictures, pictures from the network and the phone's own photos; animations play.
 */
export function Image({ source, ...props }: ImageProps) {
  const uri = useImageUri(typeof source === 'number' ? '' : source.uri);
  // Until a browser has opened the photo, the view would draw a broken picture.
  const address = uri === undefined ? null : { uri };
  return <ExpoImage {...props} source={typeof source === 'number' ? source : address} />;
}
