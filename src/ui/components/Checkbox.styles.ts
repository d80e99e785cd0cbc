import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';
import { size, StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    const { radioButton, radioButtonDisabled } = this.theme.colors;
    return StyleSheet.create({
      container: { marginBottom: Spacing.SMALL },
      box: {
        ...size(18, 18),
        alignItems: 'center',
        justifyContent: 'center',
        marginRight: Spacing.EXTRA_SMALL,
        borderRadius: 2,
        borderWidth: 2,
        borderColor: radioButton,
      },
      noBorder: { borderWidth: 0 },
      checked: { backgroundColor: radioButton },
      disabled: { backgroundColor: radioButtonDisabled, borderColor: radioButtonDisabled },
      // A long label breaks its line instead of running off the screen.
      label: { flexShrink: 1 },
    });
  }
}
