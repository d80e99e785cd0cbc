import { Dimensions } from 'react-native';
import type { Size } from '@/platform/pictures/ImageTransform';

/** As the window is now, in points. */
export function getWindowDimensions(): Size {
  const { width, height } = Dimensions.get('window');
  return { width, height };
}
