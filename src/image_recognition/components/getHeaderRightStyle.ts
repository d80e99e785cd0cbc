import type { ViewStyle } from 'react-native';
import { isIOS26OrHigher } from '@/platform/os';
import { Spacing } from '@/ui/theme/Spacing';

/** Since iOS 26 a header draws a round glass button behind its item, which has to be centred in it. */
export const getHeaderRightStyle = (): ViewStyle | undefined =>
  isIOS26OrHigher() ? { marginLeft: Spacing.TINY } : undefined;
