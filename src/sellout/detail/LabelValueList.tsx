import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';

/** Labels and values in two aligned columns. */
export function LabelValueList({ data }: { data: { label: string; value: string }[] }) {
  const [labelWidth, setLabelWidth] = useState(0);
  return (
    <View style={styles.list}>
      {data.map(({ label, value }) => (
        <View key={`label-value-row-${label}`} style={styles.row}>
          <Text
            style={[styles.label, { minWidth: labelWidth }]}
            onLayout={({ nativeEvent }) =>
              setLabelWidth((widest) => Math.max(widest, Math.ceil(nativeEvent.layout.width)))
            }
          >
            {label}
          </Text>
          <Text style={styles.value}>{value}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: Spacing.SMALL },
  row: { flexDirection: 'row', alignItems: 'flex-start', marginBottom: Spacing.SMALL },
  label: { maxWidth: '50%', marginRight: Spacing.MEDIUM, fontSize: 14, color: Color.BLACK_600 },
  value: { flex: 1, fontSize: 14, fontWeight: 'bold', color: Color.BLACK_800 },
});
