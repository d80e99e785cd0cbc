import { StyleSheet, View } from 'react-native';
import { PerfectStoreDateText } from '@/perfect_store/scores/PerfectStoreDateText';
import { Divider } from '@/ui/components/Divider';
import { Spacing } from '@/ui/theme/Spacing';
import { Headline4Text } from '@/ui/typography/TypographyIndex';

interface FieldDisplayProps {
  title: string;
  value: string;
  showDivider?: boolean;
}

/** A small title over its large value. */
export function FieldDisplay({ title, value, showDivider = true }: FieldDisplayProps) {
  return (
    <View>
      <PerfectStoreDateText testID="field-title">{title}</PerfectStoreDateText>
      <View style={styles.value}>
        <Headline4Text>{value}</Headline4Text>
      </View>
      {showDivider && <Divider style={{ container: styles.divider, line: styles.line }} />}
    </View>
  );
}

const styles = StyleSheet.create({
  value: { marginTop: Spacing.SMALL, paddingTop: Spacing.SMALL },
  divider: { marginVertical: Spacing.MEDIUM },
  line: { height: 0.5 },
});
