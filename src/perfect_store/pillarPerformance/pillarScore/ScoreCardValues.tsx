import type { ComponentProps } from 'react';
import { Text, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { Styles } from '@/perfect_store/pillarPerformance/pillarScore/PillarScoreCard.styles';
import { mountScoreLabel } from '@/perfect_store/scores/formatScore';
import type { StrategyScore } from '@/perfect_store/scores/StrategyScore';
import { useStyles } from '@/ui/theme/useStyles';

type TextStyle = ComponentProps<typeof Animated.Text>['style'];

interface ScoreCardValuesProps {
  score: StrategyScore;
  /** With a bonus, the points can exceed the maximum, so the maximum isn't shown. */
  bonus: boolean;
  percentageStyle?: TextStyle;
  pointsStyle?: ComponentProps<typeof Animated.View>['style'];
  achievedPointsStyle?: TextStyle;
  onPointsLayout?: ComponentProps<typeof Animated.View>['onLayout'];
}

export function ScoreCardValues({
  score: { percent, top, bottom },
  bonus,
  percentageStyle,
  pointsStyle,
  achievedPointsStyle,
  onPointsLayout,
}: ScoreCardValuesProps) {
  const styles = useStyles(Styles);
  return (
    <View testID="score-card-values" style={styles.values}>
      <Animated.Text numberOfLines={1} style={[styles.figure, styles.percentage, percentageStyle]}>
        {`${mountScoreLabel(percent)}%`}
      </Animated.Text>
      <Animated.View style={[styles.points, pointsStyle]} onLayout={onPointsLayout}>
        <Animated.Text numberOfLines={1} style={[styles.figure, achievedPointsStyle]}>
          {mountScoreLabel(Number(top))}
        </Animated.Text>
        {!bonus && (
          <Text numberOfLines={1} style={[styles.figure, styles.maximum]}>
            {`/${mountScoreLabel(Number(bottom))}`}
          </Text>
        )}
      </Animated.View>
    </View>
  );
}
