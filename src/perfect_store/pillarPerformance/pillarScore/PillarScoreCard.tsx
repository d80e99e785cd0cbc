import { useState } from 'react';
import { View } from 'react-native';
import Animated, { type SharedValue } from 'react-native-reanimated';
import { Styles } from '@/perfect_store/pillarPerformance/pillarScore/PillarScoreCard.styles';
import { ScoreCardLabels } from '@/perfect_store/pillarPerformance/pillarScore/ScoreCardLabels';
import { ScoreCardTitle } from '@/perfect_store/pillarPerformance/pillarScore/ScoreCardTitle';
import { ScoreCardValues } from '@/perfect_store/pillarPerformance/pillarScore/ScoreCardValues';
import { useCardAnimatedStyles } from '@/perfect_store/pillarPerformance/pillarScore/useCardAnimatedStyles';
import { BonusScoreArea } from '@/perfect_store/scores/BonusScoreArea';
import { getProgressbarLightDarkModeColor } from '@/perfect_store/scores/standings/getProgressbarLightDarkModeColor';
import type { StrategyScore } from '@/perfect_store/scores/StrategyScore';
import { Card } from '@/ui/components/cards/Card';
import { ProgressBar } from '@/ui/components/ProgressBar';
import { VGap } from '@/ui/components/VGap';
import { Color } from '@/ui/theme/Color';
import { useStyles } from '@/ui/theme/useStyles';
import { useTheme } from '@/ui/theme/useTheme';

interface PillarScoreCardProps {
  /** How far the list below is scrolled, which folds the card into one line. */
  scrollOffset: SharedValue<number>;
  title: string;
  score: StrategyScore;
  /** Greyed out, because nothing was reported for the pillar. */
  disabled?: boolean;
  bonus?: boolean;
}

export function PillarScoreCard({
  scrollOffset,
  title,
  score,
  disabled = false,
  bonus = false,
}: PillarScoreCardProps) {
  const { mode = 'light' } = useTheme();
  const styles = useStyles(Styles);
  const [titleContainerHeight, setTitleContainerHeight] = useState(0);
  const [scoreContainerWidth, setScoreContainerWidth] = useState(0);
  const animated = useCardAnimatedStyles({
    scrollOffset,
    titleContainerHeight,
    scoreContainerWidth,
  });

  const { status, percent } = score;
  const fill = disabled
    ? Color.TRANSPARENT
    : (getProgressbarLightDarkModeColor(status.label, mode) ?? status.color);

  return (
    <Card style={[styles.card, disabled && styles.disabledCard]}>
      <View style={styles.content}>
        <ScoreCardTitle
          title={title}
          disabled={disabled}
          hasBonus={bonus}
          style={animated.title}
          onLayout={({ nativeEvent }) => setTitleContainerHeight(nativeEvent.layout.height)}
        />
        <ScoreCardValues
          score={score}
          bonus={bonus}
          percentageStyle={animated.percentage}
          pointsStyle={animated.points}
          achievedPointsStyle={animated.achievedPoints}
          onPointsLayout={({ nativeEvent }) => setScoreContainerWidth(nativeEvent.layout.width)}
        />
        <Animated.View style={[styles.bottomContent, animated.bottomContent]}>
          <ScoreCardLabels labelMobile={status.labelMobile} />
          <ProgressBar
            value={percent}
            color={fill}
            style={{ background: [styles.track, disabled && styles.disabledTrack] }}
          />
        </Animated.View>
      </View>
      {bonus ? <BonusScoreArea score={score} showMaxScore style={styles.bonus} /> : <VGap large />}
    </Card>
  );
}
