import { KeyboardAwareScrollView, KeyboardProvider } from 'react-native-keyboard-controller';
import type { KeyboardAwareness } from '@/platform/KeyboardAwareness';

export const keyboardAware: KeyboardAwareness = {
  Provider: KeyboardProvider,
  ScrollView: KeyboardAwareScrollView,
};
