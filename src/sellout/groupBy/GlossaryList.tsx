import { useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import type { GlossaryEntry } from '@/sellout/api/selloutRecords';
import { GlossaryItem } from '@/sellout/groupBy/GlossaryItem';
import { Spacing } from '@/ui/theme/Spacing';

/** Terms and explanations in two aligned columns. */
export function GlossaryList({ data = [] }: { data?: GlossaryEntry[] }) {
  const [maxValueWidth, setMaxValueWidth] = useState(0);
  return (
    <FlatList
      testID="glossary-list"
      data={data}
      keyExtractor={({ infoHeader }) => infoHeader}
      showsVerticalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.content}
      renderItem={({ item, index }) => (
        <GlossaryItem
          index={index}
          value={item.infoHeader}
          description={item.infoGlossary}
          maxValueWidth={maxValueWidth}
          onValueLayout={(width) => setMaxValueWidth((widest) => Math.max(widest, width))}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: { flexGrow: 0, flexShrink: 1 },
  content: { paddingHorizontal: Spacing.SMALL, paddingBottom: Spacing.MEDIUM },
});
