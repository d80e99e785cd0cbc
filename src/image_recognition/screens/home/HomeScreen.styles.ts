import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    return StyleSheet.create({
      page: { flex: 1, backgroundColor: this.theme.colors.background },
      content: { paddingHorizontal: Spacing.MEDIUM, paddingBottom: Spacing.LARGE },
      cards: { marginTop: Spacing.LARGE },
      row: { flexDirection: 'row', justifyContent: 'space-evenly', gap: Spacing.SMALL },
    });
  }
}
