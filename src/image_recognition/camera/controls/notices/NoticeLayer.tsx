import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { widthPercentageToDP } from '@/image_recognition/components/screenScale';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

export interface NoticeLayerProps {
  testID?: string;
  /** The colour that dims the camera. */
  backdropColor?: string;
  /** The box's colour. */
  color: string;
  children: ReactNode;
}

/** A box in the middle of the dimmed camera. Touches don't reach the camera below. */
export function NoticeLayer({
  testID,
  backdropColor = Color.BACKDROP_COLOR,
  color,
  children,
}: NoticeLayerProps) {
  return (
    <View testID={testID} style={[styles.layer, { backgroundColor: backdropColor }]}>
      <View accessibilityLiveRegion="polite" style={[styles.box, { backgroundColor: color }]}>
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    zIndex: 9999,
    alignItems: 'center',
    justifyContent: 'center',
  },
  box: {
    width: widthPercentageToDP('50%'),
    alignItems: 'center',
    padding: Spacing.MEDIUM,
    borderRadius: 8,
  },
});
