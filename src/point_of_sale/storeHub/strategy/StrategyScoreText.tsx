import { Text, View, type StyleProp, type TextStyle } from 'react-native';
import { mountScoreLabel } from '@/perfect_store/scores/formatScore';
import type { StoreHubStrategy } from '@/point_of_sale/storeHub/api/storeHubRecords';
import { getScoreTextColor } from '@/point_of_sale/storeHub/getScoreTextColor';
import { Styles } from '@/point_of_sale/storeHub/strategy/strategy.styles';
import { useStyles } from '@/ui/theme/useStyles';

interface StrategyScoreTextProps {
  strategy: StoreHubStrategy;
  /** Extra styles for the percentage and the points. */
  style?: StyleProp<TextStyle>;
}

export function StrategyScoreText({ strategy, style }: StrategyScoreTextProps) {
  const styles = useStyles(Styles);
  const color = getScoreTextColor(strategy.standing?.key);
  const [achieved, most] = [strategy.scoreAchieved, strategy.scoreMax].map((score) =>
    mountScoreLabel(Number(score)),
  );
  return (
    <View style={styles.scores}>
      <Text style={[styles.score, { color }, style]}>{`${strategy.percentAchieved}%`}</Text>
      <Text testID="score-label" style={[styles.score, { color }, style]}>
        {achieved}
        <Text style={styles.scoreMax}>{` / ${most}`}</Text>
      </Text>
    </View>
  );
}
