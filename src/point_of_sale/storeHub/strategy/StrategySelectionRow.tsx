import type { StoreHubStrategy } from '@/point_of_sale/storeHub/api/storeHubRecords';
import { Styles } from '@/point_of_sale/storeHub/strategy/strategy.styles';
import { StrategyItem } from '@/point_of_sale/storeHub/strategy/StrategyItem';
import { Touchable } from '@/ui/components/Touchable';
import { useStyles } from '@/ui/theme/useStyles';

interface StrategySelectionRowProps {
  strategy: StoreHubStrategy;
  isSelected: boolean;
  onPress: () => void;
}

export function StrategySelectionRow({ strategy, isSelected, onPress }: StrategySelectionRowProps) {
  const styles = useStyles(Styles);
  return (
    <Touchable
      testID="strategy-selection-row-button"
      accessibilityRole="radio"
      aria-checked={isSelected}
      style={[styles.row, isSelected && styles.selectedRow]}
      onPress={onPress}
    >
      <StrategyItem strategy={strategy} />
    </Touchable>
  );
}
