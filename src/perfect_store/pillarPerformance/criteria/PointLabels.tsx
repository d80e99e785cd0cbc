import { View } from 'react-native';
import { Styles } from '@/perfect_store/pillarPerformance/criteria/criteria.styles';
import { getLossColor } from '@/perfect_store/pillarPerformance/criteria/getLossColor';
import type { PointTexts } from '@/perfect_store/pillarPerformance/data/PillarPerformanceModel';
import { ScoreLabel } from '@/perfect_store/scores/ScoreLabel';
import { useStyles } from '@/ui/theme/useStyles';

interface PointLabelsProps {
  item: PointTexts & { reported: boolean; reachedTarget: boolean };
}

/** The achieved and the possible points, and below them the lost ones. */
export function PointLabels({ item }: PointLabelsProps) {
  const styles = useStyles(Styles);
  return (
    <View style={styles.points}>
      <ScoreLabel color="info" value={item.achievedAndMaxScores} />
      <ScoreLabel color={getLossColor(item)} value={item.unachievedScore} />
    </View>
  );
}
