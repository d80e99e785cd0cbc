import { StyleSheet, Text, View } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { Headline6Text } from '@/ui/typography/TypographyIndex';

interface IndicationItemProps {
  title: string;
  value: string;
  /** The colour of the dot beside the texts; without it there is no dot. */
  circleColor?: string;
  fullWidth?: boolean;
  /** The height of the higher title in the row, so that the values line up. */
  titleHeight?: number;
  onTitleLayout?: (height: number) => void;
}

export function IndicationItem({
  title,
  value,
  circleColor,
  fullWidth = false,
  titleHeight,
  onTitleLayout,
}: IndicationItemProps) {
  return (
    <View style={[styles.tile, fullWidth && styles.fullWidth]}>
      {circleColor && (
        <View
          testID="indication-circle"
          style={[styles.circle, { backgroundColor: circleColor }]}
        />
      )}
      <View style={styles.texts}>
        <View style={titleHeight ? { height: titleHeight } : undefined}>
          <Text
            testID="indication-title"
            style={styles.title}
            onLayout={({ nativeEvent }) => onTitleLayout?.(nativeEvent.layout.height)}
          >
            {title}
          </Text>
        </View>
        <View
          testID="indication-value-wrapper"
          style={{ opacity: titleHeight === undefined ? 0 : 1 }}
        >
          <Headline6Text testID="indication-value" color={Color.BLACK_800}>
            {value}
          </Headline6Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    gap: Spacing.SMALL,
    width: '48%',
    marginBottom: Spacing.MEDIUM,
    padding: Spacing.MEDIUM,
    borderRadius: 8,
    backgroundColor: Color.BLACK_75,
  },
  fullWidth: { width: '100%' },
  circle: { width: 14, height: 14, marginTop: Spacing.MINIMAL, borderRadius: 7 },
  texts: { flex: 1 },
  title: { fontSize: 14, lineHeight: 19, color: Color.BLACK_400 },
});
