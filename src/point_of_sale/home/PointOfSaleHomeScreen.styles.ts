import { StyleSheet } from 'react-native';
import { StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    const { colors } = this.theme;
    return StyleSheet.create({
      screen: { flex: 1, backgroundColor: colors.backgroundColor },
      scroll: { flex: 1 },
      content: { flexGrow: 1 },
      tabContent: { flexGrow: 1, backgroundColor: colors.layoutBackgroundColor },
    });
  }
}
