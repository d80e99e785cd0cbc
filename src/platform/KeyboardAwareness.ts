import type { ComponentType, ReactNode } from 'react';
import type { ScrollViewProps } from 'react-native';

interface KeyboardAwareScrollProps extends ScrollViewProps {
  /** Points between the focused input and the keyboard. */
  bottomOffset?: number;
}

/** Keeps the input in sight into which the user types. */
export interface KeyboardAwareness {
  /** Goes round the screen. */
  Provider: ComponentType<{ children: ReactNode }>;
  ScrollView: ComponentType<KeyboardAwareScrollProps>;
}
