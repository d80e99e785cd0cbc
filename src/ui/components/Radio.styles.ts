import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';
import { ellipse, StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    const { colors } = this.theme;
    return StyleSheet.create({
      circleContainer: {
        justifyContent: 'center',
        alignItems: 'center',
        borderWidth: 2,
        borderColor: colors.radioButton,
        marginRight: Spacing.EXTRA_SMALL,
        ...ellipse(20),
      },
      circleInner: ellipse(10),
      checked: { backgroundColor: colors.radioButton, ...ellipse(10) },
      circleDisabled: { borderColor: colors.radioButtonDisabled },
      checkedDisabled: { backgroundColor: colors.radioButtonDisabled },
      // A long label breaks its line instead of running off the screen.
      label: { flexShrink: 1 },
    });
  }
}
