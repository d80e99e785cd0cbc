import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { DEFAULT_MASK_Z_INDEX, padding, StylesFactory } from '@/ui/theme/StylesFactory';

const modeColors = { light: Color.BLUE_500, dark: Color.BLUE_300 };

export class Styles extends StylesFactory {
  get() {
    return StyleSheet.create({
      sheet: {
        position: 'absolute',
        bottom: 0,
        left: 0,
        right: 0,
        zIndex: DEFAULT_MASK_Z_INDEX + 1,
        borderTopLeftRadius: 32,
        borderTopRightRadius: 32,
        ...padding(Spacing.LARGE, Spacing.MASSIVE, Spacing.SMALL),
        backgroundColor: this.theme.colors.cardBackgroundColor,
      },
      header: { marginBottom: Spacing.LARGE },
      title: { color: modeColors[this.mode] },
      criteria: { flexWrap: 'wrap' },
      criterion: { width: '50%', alignItems: 'center', marginBottom: Spacing.LARGE },
    });
  }
}
