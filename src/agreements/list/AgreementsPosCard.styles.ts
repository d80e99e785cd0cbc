import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

export class Styles extends StylesFactory {
  get() {
    const { colors } = this.theme;
    return StyleSheet.create({
      card: {
        minHeight: 128,
        justifyContent: 'center',
        gap: Spacing.SMALL,
        marginBottom: Spacing.MEDIUM,
        padding: Spacing.MEDIUM,
        borderRadius: 4,
        backgroundColor: colors.cardBackgroundColor,
        shadowColor: colors.boxShadowColor,
        shadowOffset: { width: 0, height: 1 },
        shadowOpacity: 0.15,
        shadowRadius: 2,
        elevation: 2,
      },
      head: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SMALL, minHeight: 32 },
      name: { flex: 1, fontFamily: ThemeFonts.OPEN_SANS_BOLD },
      count: { flexDirection: 'row', alignItems: 'center', gap: Spacing.SMALL },
      countText: { flex: 1 },
      bold: { fontFamily: ThemeFonts.OPEN_SANS_BOLD },
      agreements: { marginTop: Spacing.SMALL },
    });
  }
}
