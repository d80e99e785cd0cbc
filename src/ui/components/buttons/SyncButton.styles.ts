import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';
import { size, StylesFactory, TOUCHABLE_ACTIVE_OPACITY } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    return StyleSheet.create({
      button: {
        ...size(Spacing.HUGE, Spacing.HUGE),
        borderRadius: 2,
        padding: Spacing.EXTRA_SMALL,
        backgroundColor: this.theme.colors.syncButtonBackground,
      },
      disabled: { opacity: TOUCHABLE_ACTIVE_OPACITY },
    });
  }
}
