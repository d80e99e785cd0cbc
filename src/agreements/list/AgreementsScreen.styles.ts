import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    const { colors } = this.theme;
    return StyleSheet.create({
      screen: { flex: 1, backgroundColor: colors.layoutBackgroundColor },
      content: { padding: Spacing.MEDIUM },
      header: { gap: Spacing.SMALL, marginBottom: Spacing.MEDIUM },
      badges: { gap: Spacing.SMALL, marginTop: Spacing.SMALL },
      backdrop: {
        ...StyleSheet.absoluteFill,
        backgroundColor: colors.corporateBlack500,
        opacity: 0.4,
      },
      sortSheet: {
        gap: Spacing.MEDIUM,
        paddingHorizontal: Spacing.MEDIUM,
        paddingBottom: Spacing.LARGE,
      },
    });
  }
}
