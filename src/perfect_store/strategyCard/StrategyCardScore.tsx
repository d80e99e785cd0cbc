import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { PerfectStoreStatusIcon } from '@/perfect_store/scores/PerfectStoreStatusIcon';
import type { StrategyScore } from '@/perfect_store/scores/StrategyScore';
import { Styles } from '@/perfect_store/strategyCard/StrategyCard.styles';
import { useStyles } from '@/ui/theme/useStyles';

interface StrategyCardScoreProps {
  testID?: string;
  style?: StyleProp<ViewStyle>;
  score: StrategyScore;
}

export function StrategyCardScore({
  testID = 'strategy-total-score',
  style,
  score: { status, top, bottom },
}: StrategyCardScoreProps) {
  const styles = useStyles(Styles);
  return (
    <View testID={testID} style={[styles.scoreRow, style]}>
      <PerfectStoreStatusIcon statusColor={status.color} width={52} height={52} />
      <Text style={styles.points}>
        <Text style={[styles.achieved, { color: status.color }]}>{top}</Text>
        {`/${bottom}`}
      </Text>
    </View>
  );
}
