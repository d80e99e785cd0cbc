import { StyleSheet } from 'react-native';
import { ARROW } from '@/ui/components/getBubblePlace';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

export class Styles extends StylesFactory {
  get() {
    return StyleSheet.create({
      layer: { ...StyleSheet.absoluteFill, zIndex: 10 },
      bubble: {
        position: 'absolute',
        maxWidth: 280,
        padding: Spacing.MEDIUM,
        borderRadius: 8,
        backgroundColor: Color.WHITE,
        elevation: 12,
      },
      unmeasured: { opacity: 0 },
      title: {
        marginBottom: Spacing.EXTRA_SMALL,
        color: Color.BLACK_900,
        fontSize: 14,
        fontFamily: ThemeFonts.OPEN_SANS_BOLD,
      },
      description: {
        color: Color.BLACK_700,
        fontSize: 13,
        lineHeight: 18,
        fontFamily: ThemeFonts.OPEN_SANS_REGULAR,
      },
      // The borders of a box without a size form four triangles; only one of them has a colour.
      arrow: {
        position: 'absolute',
        borderWidth: ARROW,
        borderColor: Color.TRANSPARENT,
      },
      top: { bottom: -2 * ARROW, borderTopColor: Color.WHITE },
      bottom: { top: -2 * ARROW, borderBottomColor: Color.WHITE },
      left: { right: -2 * ARROW, borderLeftColor: Color.WHITE },
      right: { left: -2 * ARROW, borderRightColor: Color.WHITE },
    });
  }
}
