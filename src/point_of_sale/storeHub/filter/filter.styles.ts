import { StyleSheet } from 'react-native';
import { StylesFactory } from '@/ui/theme/StylesFactory';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

export class Styles extends StylesFactory {
  get() {
    const { backgroundColor, textColor } = this.theme.colors;
    return StyleSheet.create({
      page: { flex: 1, backgroundColor },
      content: { flex: 1, justifyContent: 'space-between' },
      title: {
        fontFamily: ThemeFonts.OPEN_SANS_BOLD,
        fontSize: 14,
        lineHeight: 19,
        color: textColor,
      },
    });
  }
}
