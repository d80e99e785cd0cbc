import { Dimensions } from 'react-native';
import type { Size } from '@/platform/ImageTransform';

/** As the window is now, in points. */
export function getWindowDimensions(): Size {
  const { width, height } = Dimensions.get('window');
  return { width, height };
}
