import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';
import { padding, StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    const { tabActiveTextColor, tabTextColor } = this.theme.colors;
    return StyleSheet.create({
      tab: {
        minWidth: 75,
        alignItems: 'center',
        justifyContent: 'center',
        borderBottomWidth: 2,
        ...padding(Spacing.SMALL, Spacing.MEDIUM),
      },
      tabBorderActive: { borderBottomColor: tabActiveTextColor },
      tabBorderDefault: { borderBottomColor: tabTextColor },
      textActive: { color: tabActiveTextColor },
      textDefault: { color: tabTextColor },
      dot: { marginLeft: Spacing.EXTRA_SMALL, marginTop: -4 },
    });
  }
}
