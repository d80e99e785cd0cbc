import { StyleSheet } from 'react-native';
import { heightPercentageToDP } from '@/image_recognition/components/screenScale';
import { Spacing } from '@/ui/theme/Spacing';
import { DEFAULT_MASK_Z_INDEX, StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get(windowWidth = 0) {
    const { modalBackgroundColor, boxShadowColor } = this.theme.colors;
    return StyleSheet.create({
      window: { flex: 1, alignItems: 'center', justifyContent: 'center' },
      container: {
        zIndex: DEFAULT_MASK_Z_INDEX + 1,
        // Lets the contents scroll where they are higher than the window.
        flexShrink: 1,
        width: '90%',
        maxWidth: Math.min(0.8 * windowWidth, 500),
      },
      scroll: { flexGrow: 0, maxHeight: heightPercentageToDP('85%') },
      card: {
        borderRadius: 12,
        overflow: 'hidden',
        backgroundColor: modalBackgroundColor,
        elevation: 5,
        shadowColor: boxShadowColor,
        shadowOffset: { width: 0, height: 2 },
        shadowOpacity: 0.25,
        shadowRadius: 4,
      },
      header: { paddingTop: Spacing.MEDIUM, paddingHorizontal: Spacing.MEDIUM },
      closeButton: { marginLeft: 'auto' },
      body: { paddingHorizontal: Spacing.MEDIUM, paddingVertical: Spacing.LARGE },
      footer: {
        paddingHorizontal: Spacing.MEDIUM,
        paddingBottom: Spacing.MEDIUM,
        gap: Spacing.MEDIUM,
      },
    });
  }
}
