import { StyleSheet } from 'react-native';
import type { TokenTheme } from '@/ui/tokens/foundation/createTokenTheme';
import { noOutline } from '@/ui/theme/noOutline';

export const createStyles = ({ colors, borderRadii }: TokenTheme) =>
  StyleSheet.create({
    card: {
      flexShrink: 1,
      width: '100%',
      borderTopLeftRadius: borderRadii['2xl'],
      borderTopRightRadius: borderRadii['2xl'],
      backgroundColor: colors.backgroundPrimary,
      shadowColor: 'rgba(10,13,18,1)',
      shadowOffset: { width: 0, height: 12 },
      shadowOpacity: 0.08,
      shadowRadius: 16,
      elevation: 8,
      ...noOutline,
    },
    /** On a small screen the content shrinks, so that the actions stay visible. */
    content: { flexGrow: 1, flexShrink: 1 },
  });
