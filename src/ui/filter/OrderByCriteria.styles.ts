import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { ellipse, StylesFactory } from '@/ui/theme/StylesFactory';

const modeColors = {
  light: { title: Color.BLUE_500, selected: Color.BLUE_100 },
  dark: { title: Color.BLUE_300, selected: Color.BLACK_600 },
};

export class Styles extends StylesFactory {
  get() {
    const { title, selected } = modeColors[this.mode];
    return StyleSheet.create({
      container: { maxWidth: 120, alignItems: 'center' },
      circle: {
        ...ellipse(58),
        alignItems: 'center',
        justifyContent: 'center',
        marginBottom: Spacing.SMALL,
        padding: Spacing.SMALL,
        borderWidth: 1,
        borderColor: title,
      },
      selected: { backgroundColor: selected },
      title: { color: title },
      // As wide as the option, since the dot's place is measured from the left edge.
      caption: { alignSelf: 'stretch' },
      dot: { position: 'absolute', top: 9, left: -10 },
    });
  }
}
