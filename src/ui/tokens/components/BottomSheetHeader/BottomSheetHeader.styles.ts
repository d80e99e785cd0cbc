import { StyleSheet } from 'react-native';
import type { TokenTheme } from '@/ui/tokens/foundation/createTokenTheme';
import { createTextStyle } from '@/ui/tokens/foundation/createTextStyle';

export function createStyles(theme: TokenTheme) {
  const { colors, spacing, borderRadii } = theme;
  return StyleSheet.create({
    container: {
      paddingBottom: 20,
      borderTopLeftRadius: borderRadii['2xl'],
      borderTopRightRadius: borderRadii['2xl'],
      backgroundColor: colors.backgroundPrimary,
    },
    handleRow: { alignItems: 'center', paddingVertical: spacing.md },
    handle: { width: 44, height: 4, borderRadius: 4, backgroundColor: '#DEDEDE' },
    content: {
      flexDirection: 'row',
      alignItems: 'flex-start',
      gap: spacing.xl,
      paddingTop: spacing.xl3,
      paddingHorizontal: spacing.xl,
    },
    infoContent: { paddingTop: spacing.lg },
    iconCircle: {
      flexShrink: 0,
      alignItems: 'center',
      justifyContent: 'center',
      width: 48,
      height: 48,
      borderRadius: borderRadii.full,
    },
    /** Leaves room for the close button on the right. */
    texts: { flex: 1, gap: spacing.xxs, paddingRight: 44 },
    title: createTextStyle(theme, 'textMd', 'semibold', 'textPrimary'),
    description: createTextStyle(theme, 'textSm', 'regular', 'textTertiary'),
    closeButton: {
      position: 'absolute',
      top: 12,
      right: 12,
      alignItems: 'center',
      justifyContent: 'center',
      width: 44,
      height: 44,
      padding: spacing.md,
    },
    /** Puts a support text that is too long for the line below the badge. */
    alert: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      gap: spacing.xs,
      paddingTop: spacing.md,
      paddingHorizontal: spacing.xl,
    },
    alertSupport: createTextStyle(theme, 'textSm', 'regular', 'textTertiary'),
  });
}
