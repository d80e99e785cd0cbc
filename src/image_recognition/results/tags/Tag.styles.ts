import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

/** The border has the colour of the background, so it isn't seen. */
const paint = (color: string, backgroundColor: string) => ({
  color,
  backgroundColor,
  borderColor: backgroundColor,
});

export class Styles extends StylesFactory {
  get() {
    const { colors } = this.theme;
    return StyleSheet.create({
      container: {
        flexDirection: 'row',
        alignItems: 'center',
        alignSelf: 'flex-start',
        paddingHorizontal: Spacing.MEDIUM,
        borderWidth: 1,
      },
      small: { paddingVertical: 0 },
      medium: { paddingVertical: Spacing.EXTRA_SMALL },
      large: { paddingVertical: Spacing.SMALL },
      default: { borderRadius: 4 },
      flat: { borderRadius: 0 },
      round: { borderRadius: 25 },
      text: { fontFamily: ThemeFonts.OPEN_SANS_SEMIBOLD, lineHeight: 21, flexShrink: 1 },
      bold: { fontFamily: ThemeFonts.OPEN_SANS_BOLD },
      info_status: paint(
        colors.informativeStatusTagColor,
        colors.informativeStatusTagBackgroundColor,
      ),
      success_status: paint(colors.successStatusTagColor, colors.successStatusTagBackgroundColor),
      warning_status: paint(colors.warningStatusTagColor, colors.warningStatusTagBackgroundColor),
      danger_status: paint(colors.dangerStatusTagColor, colors.dangerStatusTagBackgroundColor),
      info_info: paint(colors.informativeInfoTagColor, colors.informativeInfoTagBackgroundColor),
      success_info: paint(colors.successInfoTagColor, colors.successInfoTagBackgroundColor),
      warning_info: paint(colors.warningInfoTagColor, colors.warningInfoTagBackgroundColor),
      danger_info: paint(colors.dangerInfoTagColor, colors.dangerInfoTagBackgroundColor),
      disabled: {
        color: colors.disabledTagColor,
        borderColor: colors.disabledTagColor,
        backgroundColor: colors.disabledTagBackgroundColor,
      },
      iconMargin: { marginRight: Spacing.TINY },
    });
  }
}
