import { StyleSheet } from 'react-native';
import { Spacing } from '@/ui/theme/Spacing';
import { colorTokens, spacing, typography } from '@/ui/tokens/TokenKitIndex';

const { background, border, text } = colorTokens.mirvo.colors;

/** The form's own surfaces stay light in dark mode. */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: background.bgPrimary },
  scroll: { flex: 1 },
  content: { padding: spacing.md },
  field: { marginBottom: spacing.md },

  section: { paddingBottom: spacing.md },
  laterSection: { paddingTop: spacing.xl },
  sectionTitle: {
    paddingBottom: spacing.md,
    textAlign: 'center',
    fontFamily: typography.fontFamily.body,
    fontSize: typography.fontSize.textXl,
    fontWeight: typography.fontWeight.bold,
    color: text.textQuaternary,
  },
  divider: { height: 1, backgroundColor: border.borderPrimary },

  barcodeRow: { flexDirection: 'row', alignItems: 'flex-end' },
  barcode: { flex: 1 },
  /** The button is as high as the text box beside it. */
  scanner: { marginLeft: spacing.md, marginBottom: spacing.md, paddingVertical: 9 },

  options: { paddingHorizontal: Spacing.MEDIUM },
  // Together with the touch area of `Radio`, each option is 44 points high.
  option: { paddingVertical: 6 },

  footer: { padding: spacing.md, backgroundColor: background.bgPrimary },
});
