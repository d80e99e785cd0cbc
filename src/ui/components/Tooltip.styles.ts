import { StyleSheet } from 'react-native';
import { ARROW } from '@/ui/components/getBubblePlace';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

export class Styles extends StylesFactory {
  get() {
    const { primaryWhite, corporateBlack } = this.theme.colors;
    return StyleSheet.create({
      layer: { flex: 1 },
      bubble: {
        position: 'absolute',
        padding: Spacing.SMALL,
        borderRadius: 8,
        backgroundColor: corporateBlack,
      },
      unmeasured: { opacity: 0 },
      text: {
        color: primaryWhite,
        fontSize: 12,
        lineHeight: 18,
        fontFamily: ThemeFonts.OPEN_SANS_REGULAR,
      },
      // The borders of a box without a size are four triangles, of which one gets a colour.
      arrow: { position: 'absolute', borderWidth: ARROW, borderColor: 'transparent' },
      top: { bottom: -2 * ARROW, borderTopColor: corporateBlack },
      bottom: { top: -2 * ARROW, borderBottomColor: corporateBlack },
      left: { right: -2 * ARROW, borderLeftColor: corporateBlack },
      right: { left: -2 * ARROW, borderRightColor: corporateBlack },
    });
  }
}
