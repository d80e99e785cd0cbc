import { StyleSheet, View } from 'react-native';
import { PerfectStoreTitle } from '@/point_of_sale/storeHub/PerfectStoreTitle';
import { FilterButton } from '@/ui/filter/FilterButton';
import { Color } from '@/ui/theme/Color';

interface PerfectStoreFilterHeaderProps {
  /** The number of chosen filters. */
  count: number;
  onFilterButtonPress: () => void;
}

export function PerfectStoreFilterHeader({
  count,
  onFilterButtonPress,
}: PerfectStoreFilterHeaderProps) {
  return (
    <View style={styles.row}>
      <View style={styles.title}>
        <PerfectStoreTitle
          titleColor={Color.BLACK_700}
          perfectStoreIconColors={{ star: Color.BLACK_700, body: Color.BLACK_700 }}
        />
      </View>
      <FilterButton hideBorder hideZeroCount={false} count={count} onPress={onFilterButtonPress} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginBottom: 20 },
  title: { flex: 1 },
});
