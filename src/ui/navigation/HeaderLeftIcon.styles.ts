import { StyleSheet } from 'react-native';
import { isIOS26OrHigher } from '@/platform/os';
import { Spacing } from '@/ui/theme/Spacing';

export const styles = StyleSheet.create({
  ios26Margin: { marginLeft: Spacing.SMALL },
});

/** From iOS 26 on, the system draws a round glass behind the icon, which needs a margin. */
export const getHeaderLeftStyle = () => (isIOS26OrHigher() ? styles.ios26Margin : undefined);
