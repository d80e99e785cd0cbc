import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { Headline5Text } from '@/ui/typography/TypographyIndex';

interface SectionProps {
  title: string;
  /** The samples, which are placed side by side as far as there is room. */
  children: ReactNode;
}

export function Section({ title, children }: SectionProps) {
  return (
    <View>
      <Headline5Text color={Color.BLACK_900}>{title}</Headline5Text>
      <View style={styles.samples}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  samples: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: Spacing.LARGE,
    marginTop: Spacing.MEDIUM,
  },
});
