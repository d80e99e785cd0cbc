import type { ViewStyle } from 'react-native';
import { ScreenOrientation } from '@/image_recognition/state/enums/camera';

const TURNS: Partial<Record<ScreenOrientation, ViewStyle>> = {
  [ScreenOrientation.LANDSCAPE_LEFT]: { transform: [{ rotate: '90deg' }] },
  [ScreenOrientation.LANDSCAPE_RIGHT]: { transform: [{ rotate: '-90deg' }] },
};

/**
 * Rotates a part of the screen for a phone in landscape, because the screen itself stays upright.
 */
export const getTurnStyle = (orientation: ScreenOrientation): ViewStyle | undefined =>
  TURNS[orientation];
