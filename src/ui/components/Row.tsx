import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';

interface RowProps {
  testID?: string;
  align?: ViewStyle['alignItems'];
  justify?: ViewStyle['justifyContent'];
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

export function Row({ testID = 'row', align, justify, children, style }: RowProps) {
  return (
    <View
      testID={testID}
      style={[{ flexDirection: 'row', alignItems: align, justifyContent: justify }, style]}
    >
      {children}
    </View>
  );
}
