import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

export class Styles extends StylesFactory {
  get() {
    const isLight = this.mode === 'light';
    const buttonText = isLight ? Color.WHITE : Color.DARK_MODE_ELEVATION_3;
    return StyleSheet.create({
      container: {
        padding: Spacing.MEDIUM,
        borderTopWidth: 1,
        borderTopColor: this.theme.colors.corporateBlack100,
        backgroundColor: this.theme.colors.backgroundColor,
      },
      row: { flexDirection: 'row', gap: Spacing.MEDIUM },
      column: { flex: 1 },
      centered: { justifyContent: 'center' },
      visitButton: {
        flex: 1,
        minHeight: 56,
        alignItems: 'center',
        justifyContent: 'center',
        padding: Spacing.SMALL,
        borderRadius: 4,
      },
      tasks: { backgroundColor: isLight ? Color.TASKS_LIST_TASKS_BACKGROUND : Color.YELLOW_200 },
      report: { backgroundColor: isLight ? Color.TASKS_LIST_REPORT_BACKGROUND : Color.ORANGE_400 },
      label: {
        fontFamily: ThemeFonts.OPEN_SANS_BOLD,
        fontSize: 18,
        textAlign: 'center',
        color: buttonText,
      },
      progress: {
        marginTop: Spacing.EXTRA_SMALL,
        fontFamily: ThemeFonts.OPEN_SANS_REGULAR,
        fontSize: 12,
        lineHeight: 18,
        color: buttonText,
      },
      checkout: {
        fontFamily: ThemeFonts.OPEN_SANS_BOLD,
        fontSize: 18,
        color: isLight ? Color.BLUE_500 : Color.BLACK_300,
      },
    });
  }
}
