import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { CaptionSmallText } from '@/ui/typography/TypographyIndex';

/** The width between the margins of a phone that is 360 points wide. */
export const SAMPLE_WIDTH = 328;

interface SampleProps {
  /** The component's name. */
  name: string;
  children: ReactNode;
  /** Whether the sample is as wide as the page. */
  isWide?: boolean;
  /** The style of the frame around the component. */
  style?: StyleProp<ViewStyle>;
}

export function Sample({ name, children, isWide = false, style }: SampleProps) {
  return (
    <View style={[styles.sample, isWide && styles.wide]}>
      <CaptionSmallText color={Color.BLACK_500}>{name}</CaptionSmallText>
      <View style={style}>{children}</View>
    </View>
  );
}

/** The frame's style for a sample that shows several states side by side. */
export const sideBySide: ViewStyle = {
  flexDirection: 'row',
  flexWrap: 'wrap',
  alignItems: 'center',
  gap: Spacing.SMALL,
};

const styles = StyleSheet.create({
  sample: { width: SAMPLE_WIDTH, gap: Spacing.EXTRA_SMALL },
  wide: { width: '100%' },
});
