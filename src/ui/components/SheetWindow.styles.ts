import { StyleSheet } from 'react-native';
import { StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    const { corporateBlack50, corporateBlack900 } = this.theme.colors;
    return StyleSheet.create({
      window: { flex: 1 },
      backdrop: { backgroundColor: corporateBlack900, opacity: 0.8 },
      body: { flex: 1, justifyContent: 'flex-end' },
      outside: { flex: 1 },
      sheet: {
        overflow: 'hidden',
        borderTopLeftRadius: 15,
        borderTopRightRadius: 15,
        backgroundColor: corporateBlack50,
      },
    });
  }
}
