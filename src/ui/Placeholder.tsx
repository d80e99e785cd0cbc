import { StyleSheet, Text, View } from 'react-native';
import { safeJsonStringify } from '@/platform/json';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

interface PlaceholderProps {
  name: string;
  params?: object;
}

/** Stands where a screen or widget is not built yet, and shows what reached it. */
export function Placeholder({ name, params }: PlaceholderProps) {
  return (
    <View style={styles.container}>
      <Text testID="placeholder-route">{name}</Text>
      <Text testID="placeholder-params">{safeJsonStringify(params, { minify: true })}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  container: {
    flex: 1,
    justifyContent: 'center',
    gap: Spacing.MEDIUM,
    padding: Spacing.MEDIUM,
    backgroundColor: Color.WHITE,
  },
});
