import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { CaptionSmallText } from '@/ui/typography/TypographyIndex';

/** What a phone of 360 points leaves between its margins. */
export const SAMPLE_WIDTH = 328;

interface SampleProps {
  /** The component's. */
  name: string;
  children: ReactNode;
  /** Takes the whole page, as wide as that may be. */
  isWide?: boolean;
  /** Of the frame round the component. */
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

/** For a sample that shows its states side by side. */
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
