import type { ReactNode } from 'react';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Spacing } from '@/ui/theme/Spacing';

interface LayoutViewProps {
  style?: { safearea?: StyleProp<ViewStyle>; view?: StyleProp<ViewStyle> };
  children?: ReactNode;
}

/** Keeps a screen's content away from notches and from the screen's sides. */
export function LayoutView({ style, children }: LayoutViewProps) {
  return (
    <SafeAreaView testID="layout-view" style={style?.safearea}>
      <View style={[{ paddingHorizontal: Spacing.MEDIUM }, style?.view]}>{children}</View>
    </SafeAreaView>
  );
}
