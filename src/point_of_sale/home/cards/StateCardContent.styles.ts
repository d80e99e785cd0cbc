import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

export class Styles extends StylesFactory {
  get() {
    const choose = (light: string, dark: string) => (this.mode === 'light' ? light : dark);
    return StyleSheet.create({
      container: { padding: Spacing.MEDIUM, gap: Spacing.MEDIUM },
      header: {
        fontFamily: ThemeFonts.OPEN_SANS_BOLD,
        fontSize: 12,
        color: choose(Color.BLACK_400, Color.BLACK_300),
      },
      row: { flexDirection: 'row', alignItems: 'flex-end', gap: Spacing.MEDIUM },
      texts: { flex: 1 },
      title: { color: choose(Color.BLACK_900, Color.BLACK_100) },
      description: { color: choose(Color.BLACK_500, Color.BLACK_200) },
      icon: { color: choose(Color.BLACK_300, Color.BLACK_100) },
      widget: {
        minHeight: 225,
        paddingHorizontal: Spacing.EXTRA_SMALL,
        backgroundColor: this.theme.colors.carefulBlue50,
      },
      tall: { minHeight: 225 },
    });
  }
}
