import type { ReactNode } from 'react';
import { View, type ViewStyle } from 'react-native';
import { ScreenOrientation } from '@/image_recognition/state/enums/camera';

interface OrientationContainerProps {
  orientation?: ScreenOrientation;
  children: ReactNode;
}

const turnedRow: ViewStyle = { flexDirection: 'row', transform: [{ rotate: '180deg' }] };

const LAYOUTS: Partial<Record<ScreenOrientation, ViewStyle>> = {
  [ScreenOrientation.LANDSCAPE_LEFT]: turnedRow,
  [ScreenOrientation.UNKNOWN]: turnedRow,
  [ScreenOrientation.LANDSCAPE_RIGHT]: { flexDirection: 'row' },
  [ScreenOrientation.PORTRAIT]: { flexDirection: 'column' },
};

/**
 * Places the first child at the edge that the promoter sees at the top. The screen itself stays
 * upright when the phone is turned.
 */
export const OrientationContainer = ({ orientation, children }: OrientationContainerProps) => (
  <View pointerEvents="box-none" style={[{ flex: 1 }, orientation && LAYOUTS[orientation]]}>
    {children}
  </View>
);
