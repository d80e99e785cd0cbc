import type { ComponentType, ReactNode } from 'react';
import type { ScrollViewProps } from 'react-native';

interface KeyboardAwareScrollProps extends ScrollViewProps {
  /** The gap between the focused input and the keyboard, in points. */
  bottomOffset?: number;
}

/** Keeps the focused input above the keyboard. */
export interface KeyboardAwareness {
  /** Has to surround each screen with such a scroll view. */
  Provider: ComponentType<{ children: ReactNode }>;
  ScrollView: ComponentType<KeyboardAwareScrollProps>;
}
