import { View, type StyleProp, type ViewStyle } from 'react-native';
import { GoalAchieved } from '@/perfect_store/scores/GoalAchieved';
import { PointAchievedFraction } from '@/perfect_store/scores/PointAchievedFraction';
import type { RatedScore } from '@/perfect_store/scores/StrategyScore';
import { Styles } from '@/perfect_store/strategyDetails/score/strategyScore.styles';
import { useStyles } from '@/ui/theme/useStyles';

interface StrategyScoreInfoProps {
  testID?: string;
  style?: StyleProp<ViewStyle>;
  score: RatedScore;
}

export function StrategyScoreInfo({
  testID = 'strategy-score-info',
  style,
  score,
}: StrategyScoreInfoProps) {
  const styles = useStyles(Styles);
  return (
    <View testID={testID} style={[styles.scoreInfo, style]}>
      <GoalAchieved percentage={score.percent} />
      <PointAchievedFraction
        score={score}
        style={{ container: styles.points, label: styles.pointsLabel }}
      />
    </View>
  );
}
