import type { ViewStyle } from 'react-native';
import { ScreenOrientation } from '@/image_recognition/state/enums/camera';

const TURNS: Partial<Record<ScreenOrientation, ViewStyle>> = {
  [ScreenOrientation.LANDSCAPE_LEFT]: { transform: [{ rotate: '90deg' }] },
  [ScreenOrientation.LANDSCAPE_RIGHT]: { transform: [{ rotate: '-90deg' }] },
};

/** The screen stays upright; this turns a part of it towards who holds the phone in landscape. */
export const getTurnStyle = (orientation: ScreenOrientation): ViewStyle | undefined =>
  TURNS[orientation];
