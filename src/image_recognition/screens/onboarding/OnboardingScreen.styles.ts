import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    return StyleSheet.create({
      page: { flex: 1, backgroundColor: this.theme.colors.primaryDark },
      topRow: { flexDirection: 'row', justifyContent: 'space-between' },
      topButton: { minHeight: 44, justifyContent: 'center', paddingHorizontal: Spacing.MEDIUM },
      carousel: { flex: 1, alignItems: 'center' },
    });
  }
}
