import { View } from 'react-native';
import { Styles } from '@/point_of_sale/storeHub/strategy/strategy.styles';
import type { StrategyChoice } from '@/point_of_sale/storeHub/strategy/StrategyChoice';
import { StrategySelectionRow } from '@/point_of_sale/storeHub/strategy/StrategySelectionRow';
import { useStyles } from '@/ui/theme/useStyles';

export function StrategySelectionTable({
  strategies,
  selectedStrategy,
  onSelectedStrategyChange,
}: StrategyChoice) {
  const styles = useStyles(Styles);
  return (
    <View style={[styles.card, styles.table]}>
      {strategies.map((strategy, index) => (
        <View key={strategy.id} style={styles.cell}>
          <StrategySelectionRow
            strategy={strategy}
            isSelected={index === selectedStrategy}
            onPress={() => onSelectedStrategyChange(index)}
          />
          {index < strategies.length - 1 && (
            <View testID="strategy-selection-table-divider" style={styles.divider} />
          )}
        </View>
      ))}
    </View>
  );
}
