import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    return StyleSheet.create({
      widget: {
        margin: Spacing.MEDIUM,
        marginTop: 0,
        paddingHorizontal: Spacing.EXTRA_SMALL,
        paddingVertical: Spacing.MEDIUM,
        borderRadius: 4,
        backgroundColor: this.theme.colors.cardBackgroundColor,
      },
      body: { minHeight: 225 },
      fullHeight: { height: '100%' },
      circle: { backgroundColor: Color.TRANSPARENT },
    });
  }
}
