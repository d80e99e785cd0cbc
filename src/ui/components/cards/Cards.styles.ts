import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

export class Styles extends StylesFactory {
  get() {
    const { colors } = this.theme;
    return StyleSheet.create({
      container: {
        backgroundColor: colors.cardBackgroundColor,
        borderRadius: 4,
        marginBottom: Spacing.MEDIUM,
        shadowColor: Color.BLACK,
        shadowOffset: { width: 0, height: 1 },
        shadowOpacity: 0.22,
        shadowRadius: 2.22,
        elevation: 3,
      },
      // Clips the content here: clipping the container would also cut off its shadow.
      content: { borderRadius: 4, overflow: 'hidden' },
      header: { paddingTop: Spacing.LARGE, paddingHorizontal: Spacing.MEDIUM },
      body: { padding: Spacing.MEDIUM },
      footer: { padding: Spacing.MEDIUM },
      highlightedRow: {
        flexDirection: 'row',
        alignItems: 'center',
        justifyContent: 'space-between',
        padding: Spacing.SMALL,
        paddingLeft: Spacing.MEDIUM,
        backgroundColor: colors.cardFooterBackground,
      },
      footerText: {
        fontFamily: ThemeFonts.OPEN_SANS_BOLD,
        fontSize: 11,
        lineHeight: 16,
        textTransform: 'uppercase',
        color: colors.cardFooterText,
      },
    });
  }
}
