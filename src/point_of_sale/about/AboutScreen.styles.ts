import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    const { backgroundColor, textColor, buttonBackgroundColorEnable } = this.theme.colors;
    return StyleSheet.create({
      screen: { flex: 1, justifyContent: 'center', backgroundColor },
      version: { margin: 10, textAlign: 'center', fontSize: 20, color: textColor },
      bundleVersion: { color: Color.GRAY },
      footer: {
        position: 'absolute',
        bottom: Spacing.LARGE,
        alignItems: 'center',
        width: '100%',
      },
      button: {
        width: '90%',
        margin: Spacing.SMALL,
        padding: 10,
        borderRadius: 5,
        backgroundColor: buttonBackgroundColorEnable,
      },
      buttonLabel: {
        textAlign: 'center',
        fontSize: 16,
        fontWeight: 'bold',
        color: Color.WHITE_RAW,
      },
    });
  }
}
