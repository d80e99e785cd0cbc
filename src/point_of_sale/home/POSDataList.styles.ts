import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    const isLight = this.mode === 'light';
    return StyleSheet.create({
      // The negative margin cancels the one below the last row.
      list: { padding: Spacing.MEDIUM, marginBottom: -Spacing.SMALL },
      row: {
        flexDirection: 'row',
        flexWrap: 'wrap',
        columnGap: Spacing.SMALL,
        marginBottom: Spacing.SMALL,
      },
      label: { color: isLight ? Color.BLACK_400 : Color.BLACK_300 },
      value: { color: isLight ? Color.BLACK_700 : Color.BLACK_100 },
    });
  }
}
