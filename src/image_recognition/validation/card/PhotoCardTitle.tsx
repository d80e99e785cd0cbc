import { StyleSheet, View } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { OverlineText } from '@/ui/typography/TypographyIndex';

export function PhotoCardTitle({ title }: { title: string }) {
  return (
    <View style={styles.pill}>
      <OverlineText color={Color.BLACK_900}>{title}</OverlineText>
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    flexShrink: 1,
    paddingHorizontal: Spacing.SMALL,
    borderRadius: 10,
    backgroundColor: Color.WHITE,
    pointerEvents: 'none',
  },
});
