import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { IndicationItem } from '@/sellout/cards/IndicationItem';

export interface Indication {
  title: string;
  value: string;
}

interface IndicationsGridPageProps {
  items: Indication[];
  /** The first item's position in the whole grid. */
  pageOffset: number;
  showColors: boolean;
  titleHeights: ReadonlyMap<number, number>;
  onTitleLayout: (index: number, height: number) => void;
  columnWrapperStyle?: StyleProp<ViewStyle>;
  contentContainerStyle?: StyleProp<ViewStyle>;
  testID?: string;
}

/** The colours of the tiles' dots; with more tiles than colours, they start again. */
export const INDICATION_COLORS = [
  '#E93BBE',
  '#5B6CFF',
  '#22A86F',
  '#F58A00',
  '#00A8E8',
  '#8E44AD',
  '#E74C3C',
  '#2ECC71',
];

/** Two tiles in each row; a single last one takes the whole row. */
export function IndicationsGridPage({
  items,
  pageOffset,
  showColors,
  titleHeights,
  onTitleLayout,
  columnWrapperStyle,
  contentContainerStyle,
  testID,
}: IndicationsGridPageProps) {
  const rows = Array.from({ length: Math.ceil(items.length / 2) }, (_, row) => row * 2);
  return (
    <View testID={testID} style={contentContainerStyle}>
      {rows.map((first) => {
        const places = first + 1 < items.length ? [first, first + 1] : [first];
        const heights = places.map((place) => titleHeights.get(pageOffset + place) ?? 0);
        const titleHeight = Math.max(...heights) || undefined;
        return (
          <View key={first} style={[styles.row, columnWrapperStyle]}>
            {places.map((place) => {
              const { title, value } = items[place];
              const index = pageOffset + place;
              return (
                <IndicationItem
                  key={place}
                  title={title}
                  value={value}
                  circleColor={
                    showColors ? INDICATION_COLORS[index % INDICATION_COLORS.length] : undefined
                  }
                  fullWidth={places.length === 1}
                  titleHeight={titleHeight}
                  onTitleLayout={(height) => onTitleLayout(index, height)}
                />
              );
            })}
          </View>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' } });
