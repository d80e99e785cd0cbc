import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    return StyleSheet.create({
      screen: { flex: 1, backgroundColor: this.theme.colors.backgroundColor },
      fill: { flex: 1 },
      buttons: { paddingVertical: Spacing.MEDIUM },
    });
  }
}
