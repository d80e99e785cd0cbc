import { Dimensions } from 'react-native';
import type { Size } from '@/platform/pictures/ImageTransform';

/** The window's current size in points. */
export function getWindowDimensions(): Size {
  const { width, height } = Dimensions.get('window');
  return { width, height };
}
