import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';
import { ellipse, StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    const { colors } = this.theme;
    return StyleSheet.create({
      row: { flexDirection: 'row', alignItems: 'center', padding: Spacing.MEDIUM },
      arrow: { width: 24, height: 24 },
      dots: { flex: 1, flexDirection: 'row', justifyContent: 'center' },
      dotArea: { minHeight: 44, justifyContent: 'center', paddingHorizontal: Spacing.SMALL },
      dot: { ...ellipse(6), backgroundColor: colors.corporateBlack500 },
      activeDot: { backgroundColor: colors.primaryWhite },
    });
  }
}
