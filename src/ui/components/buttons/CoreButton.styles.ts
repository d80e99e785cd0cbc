import { Dimensions, StyleSheet } from 'react-native';
import { getButtonColors, type ButtonType } from '@/ui/components/buttons/getButtonColors';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { padding, StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get(type: ButtonType = 'default') {
    const colors = getButtonColors(type, this.theme.colors);
    return StyleSheet.create({
      base: { borderWidth: 1, alignItems: 'center' },
      solid: { backgroundColor: colors.background, borderColor: colors.border },
      outline: { backgroundColor: Color.TRANSPARENT, borderColor: colors.border },
      none: { backgroundColor: Color.TRANSPARENT, borderColor: Color.TRANSPARENT },
      disabled: {
        backgroundColor: colors.disabledBackground,
        borderColor: colors.disabledBorder ?? colors.disabledBackground,
      },
      small: padding(Spacing.EXTRA_SMALL, Spacing.SMALL),
      medium: padding(Spacing.SMALL, Spacing.MEDIUM),
      large: padding(Spacing.MEDIUM),
      block: { flexGrow: 1 },
      inline: { alignSelf: 'center' },
      default: { borderRadius: 4 },
      rounded: { borderRadius: 50 },
      flat: { borderRadius: 0 },
      circle: {
        ...padding(0),
        width: '100%',
        height: '100%',
        justifyContent: 'center',
        borderRadius: Dimensions.get('window').width / 2,
      },
    });
  }
}
