import { StyleSheet, Text, View, type LayoutChangeEvent } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

interface GlossaryItemProps {
  index: number;
  /** The term that is explained. */
  value: string;
  description: string;
  /** The width of the widest term, 0 until one has been measured. */
  maxValueWidth: number;
  onValueLayout: (width: number) => void;
}

export function GlossaryItem({
  index,
  value,
  description,
  maxValueWidth,
  onValueLayout,
}: GlossaryItemProps) {
  const report = ({ nativeEvent }: LayoutChangeEvent) => onValueLayout(nativeEvent.layout.width);
  return (
    <View testID={`glossary-item-${index}`} style={[styles.row, index % 2 === 1 && styles.odd]}>
      <View
        // With a fixed width, a longer term couldn't report how wide it is.
        style={[styles.term, { minWidth: maxValueWidth }]}
        onLayout={report}
      >
        <Text testID="glossary-value" style={styles.termText} onLayout={report}>
          {value}
        </Text>
      </View>
      <Text testID="glossary-description" style={styles.description}>
        {description}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    marginTop: Spacing.MEDIUM,
    marginBottom: 4,
    backgroundColor: Color.WHITE,
  },
  odd: { backgroundColor: Color.BLACK_75 },
  // A long term must leave room for its explanation.
  term: { maxWidth: '50%', padding: 10 },
  termText: { fontSize: 16, fontWeight: 'bold', color: Color.BLACK_800 },
  description: { flex: 1, padding: 10, fontSize: 14, color: Color.BLACK_700 },
});
