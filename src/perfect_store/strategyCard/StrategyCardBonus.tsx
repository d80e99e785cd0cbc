import { View, type StyleProp, type ViewStyle } from 'react-native';
import { BonusScoreArea } from '@/perfect_store/scores/BonusScoreArea';
import type { StrategyScore } from '@/perfect_store/scores/StrategyScore';
import { Styles } from '@/perfect_store/strategyCard/StrategyCard.styles';
import { useStyles } from '@/ui/theme/useStyles';

interface StrategyCardBonusProps {
  testID?: string;
  style?: StyleProp<ViewStyle>;
  score: StrategyScore;
}

export function StrategyCardBonus({ testID, style, score }: StrategyCardBonusProps) {
  const styles = useStyles(Styles);
  return (
    <View testID={testID} style={style}>
      <View style={styles.divider} />
      <BonusScoreArea score={score} scoreSize="tall" showStatusColor style={styles.bonus} />
    </View>
  );
}
