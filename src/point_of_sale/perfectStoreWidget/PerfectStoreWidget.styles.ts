import { StyleSheet } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    const { layoutBackgroundColor } = this.theme.colors;
    return StyleSheet.create({
      header: {
        flexDirection: 'row',
        // On a narrow phone the controls get a row of their own.
        flexWrap: 'wrap',
        alignItems: 'center',
        justifyContent: 'space-between',
        columnGap: Spacing.EXTRA_SMALL,
        rowGap: Spacing.SMALL,
        marginHorizontal: Spacing.MEDIUM,
        marginBottom: Spacing.MEDIUM,
      },
      nativeHeader: {
        marginHorizontal: 0,
        marginBottom: 0,
        paddingVertical: Spacing.MEDIUM,
        backgroundColor: layoutBackgroundColor,
      },
      title: { flexShrink: 1 },
      controls: {
        flexDirection: 'row',
        alignItems: 'center',
        gap: Spacing.SMALL,
        marginLeft: 'auto',
      },
      card: { marginHorizontal: Spacing.MEDIUM, marginBottom: 0 },
      transparent: { backgroundColor: Color.TRANSPARENT },
      row: { paddingHorizontal: Spacing.MEDIUM },
      nativeRow: { paddingHorizontal: Spacing.EXTRA_SMALL },
      nativeList: { backgroundColor: layoutBackgroundColor },
    });
  }
}
