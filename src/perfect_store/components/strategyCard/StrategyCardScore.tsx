import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { PerfectStoreStatusIcon } from '@/perfect_store/components/scores/PerfectStoreStatusIcon';
import { Styles } from '@/perfect_store/components/strategyCard/StrategyCard.styles';
import type { StrategyScore } from '@/perfect_store/state/scores/StrategyScore';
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
