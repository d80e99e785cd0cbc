import { StyleSheet } from 'react-native';
import { FontSize } from '@/ui/theme/FontSize';
import { Spacing } from '@/ui/theme/Spacing';
import { ellipse, size, StylesFactory } from '@/ui/theme/StylesFactory';
import { styles as typography } from '@/ui/typography/styles';

export class Styles extends StylesFactory {
  get() {
    const { colors } = this.theme;
    return StyleSheet.create({
      button: {
        padding: Spacing.EXTRA_SMALL,
        borderWidth: 1,
        borderRadius: 50,
        borderColor: colors.buttonPrimaryColor,
        backgroundColor: colors.carefulBlue50,
      },
      noBorder: { borderWidth: 0 },
      hidden: { opacity: 0 },
      iconFrame: { ...size(24, 24), alignItems: 'center', justifyContent: 'center' },
      badge: {
        ...ellipse(24),
        alignItems: 'center',
        justifyContent: 'center',
        marginLeft: Spacing.EXTRA_SMALL,
        backgroundColor: colors.buttonPrimaryColor,
      },
      badgeText: {
        ...typography.overlineText,
        fontSize: FontSize.SMALL,
        color: colors.buttonPrimaryTextColor,
      },
    });
  }
}
