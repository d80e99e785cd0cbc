import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';
import { DEFAULT_MASK_Z_INDEX, StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    return StyleSheet.create({
      wrapper: { ...StyleSheet.absoluteFill, justifyContent: 'center' },
      hide: { display: 'none' },
      container: {
        elevation: 2,
        borderRadius: 8,
        overflow: 'hidden',
        padding: Spacing.MEDIUM,
        marginHorizontal: Spacing.MASSIVE,
        zIndex: DEFAULT_MASK_Z_INDEX + 1,
        backgroundColor: this.theme.colors.modalBackgroundColor,
      },
      header: { marginBottom: Spacing.SMALL },
      // A long title must leave room for the close button.
      title: { flexShrink: 1 },
      body: { marginBottom: Spacing.SMALL },
      footer: { marginTop: Spacing.SMALL },
      action: { marginTop: Spacing.EXTRA_SMALL },
      actionFirst: { marginTop: 0 },
    });
  }
}
