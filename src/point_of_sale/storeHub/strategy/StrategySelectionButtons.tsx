import { View } from 'react-native';
import { Styles } from '@/point_of_sale/storeHub/strategy/strategy.styles';
import type { StrategyChoice } from '@/point_of_sale/storeHub/strategy/StrategyChoice';
import { Radio } from '@/ui/components/Radio';
import { useStyles } from '@/ui/theme/useStyles';

/** Hidden from screen readers, which can choose a strategy by the rows beside these buttons. */
export function StrategySelectionButtons({
  strategies,
  selectedStrategy,
  onSelectedStrategyChange,
}: StrategyChoice) {
  const styles = useStyles(Styles);
  return (
    <View aria-hidden importantForAccessibility="no-hide-descendants">
      {strategies.map(({ id }, index) => (
        <View key={id} testID="strategy-selection-button-radio-container" style={styles.cell}>
          <Radio
            label=""
            value={index}
            checked={index === selectedStrategy}
            onChange={() => onSelectedStrategyChange(index)}
          />
        </View>
      ))}
    </View>
  );
}
