import { StyleSheet } from 'react-native';
import { isAndroid } from '@/platform/os';
import { Spacing } from '@/ui/theme/Spacing';
import { StylesFactory } from '@/ui/theme/StylesFactory';

export class Styles extends StylesFactory {
  get() {
    const backgroundColor = this.theme.colors.layoutBackgroundColor;
    return StyleSheet.create({
      page: { flex: 1, backgroundColor },
      scrollContent: { flexGrow: 1 },
      // The background and the margin are set here because the shared picture needs them, too.
      captureArea: {
        flexGrow: 1,
        marginTop: isAndroid() ? Spacing.MEDIUM : 0,
        padding: Spacing.MEDIUM,
        backgroundColor,
      },
      centered: { alignItems: 'center', justifyContent: 'center' },
      loading: { width: '100%', maxHeight: 300, justifyContent: 'center' },
    });
  }
}
