import { Fragment } from 'react';
import { ScrollView } from 'react-native';
import type { KeyboardAwareness } from '@/platform/KeyboardAwareness';

/** Plain views: browsers scroll to the focused input by themselves. */
export const keyboardAware: KeyboardAwareness = { Provider: Fragment, ScrollView };
