import type { ViewStyle } from 'react-native';
import { isIOS26OrHigher } from '@/platform/os';
import { Spacing } from '@/ui/theme/Spacing';

/**
 * Since iOS 26 the header draws a round glass button around an icon; this centres the icon in it.
 */
export const getHeaderRightStyle = (): ViewStyle | undefined =>
  isIOS26OrHigher() ? { marginLeft: Spacing.TINY } : undefined;
