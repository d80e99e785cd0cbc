import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';
import { padding, StylesFactory } from '@/ui/theme/StylesFactory';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

export class Styles extends StylesFactory {
  get() {
    const { colors } = this.theme;
    return StyleSheet.create({
      text: { fontFamily: ThemeFonts.OPEN_SANS_BOLD },
      container: { borderRadius: 1.85, ...padding(Spacing.SMALL, Spacing.EXTRA_SMALL) },
      info: { color: colors.carefulBlue900, backgroundColor: colors.carefulBlue200 },
      danger: { color: colors.immersiveRed900, backgroundColor: colors.immersiveRed200 },
      warning: { color: colors.yellow800, backgroundColor: colors.yellow100 },
      success: { color: colors.green800, backgroundColor: colors.green100 },
      disabled: { color: colors.corporateBlack400, backgroundColor: colors.corporateBlack100 },
    });
  }
}
