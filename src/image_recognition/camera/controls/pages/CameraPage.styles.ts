import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    return StyleSheet.create({
      page: { flex: 1, backgroundColor: this.theme.colors.backgroundColor },
      header: { alignItems: 'flex-start', padding: Spacing.MEDIUM },
      content: { flex: 1, paddingHorizontal: Spacing.MEDIUM },
    });
  }
}
