import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

interface ColProps {
  testID?: string;
  align?: ViewStyle['alignItems'];
  justify?: ViewStyle['justifyContent'];
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function Col({ testID = 'col', align, justify, children, style }: ColProps) {
  return (
    <View
      testID={testID}
      style={[{ flexDirection: 'column', alignItems: align, justifyContent: justify }, style]}
    >
      {children}
    </View>
  );
}
