import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    return StyleSheet.create({
      container: { marginVertical: Spacing.MEDIUM },
      header: { marginBottom: Spacing.LARGE },
      title: { flexShrink: 1, color: this.theme.colors.textColor },
      dot: { marginLeft: Spacing.SMALL, bottom: Spacing.EXTRA_SMALL },
    });
  }
}
