import { Text, View } from 'react-native';
import { BonusScoreArea } from '@/perfect_store/scores/BonusScoreArea';
import { mountScoreLabel } from '@/perfect_store/scores/formatScore';
import { PerfectStoreConsolidatedTooltip } from '@/perfect_store/scores/PerfectStoreConsolidatedTooltip';
import type { StrategyPillar } from '@/perfect_store/strategyDetails/data/StrategyPillar';
import { Styles } from '@/perfect_store/strategyDetails/score/strategyScore.styles';
import { ProgressBar } from '@/ui/components/ProgressBar';
import { Touchable } from '@/ui/components/Touchable';
import { ChevronRight } from '@/ui/icons/IconsIndex';
import { useStyles } from '@/ui/theme/useStyles';

interface PerformancePillarProps extends Omit<StrategyPillar, 'id'> {
  /** Opens the pillar; without this function the pillar can't be pressed. */
  onPress?: () => void;
}

export function PerformancePillar({
  label,
  score,
  bonus = false,
  consolidationFormula,
  onPress,
}: PerformancePillarProps) {
  const styles = useStyles(Styles);
  const { top, bottom, percent, breakdown } = score;
  return (
    <Touchable
      testID="performance-pillar"
      accessibilityRole={onPress && 'button'}
      disabled={!onPress}
      style={styles.pillar}
      onPress={onPress}
    >
      <View style={styles.pillarColumn}>
        <Text style={styles.pillarLabel}>{label}</Text>
        {consolidationFormula && (
          <PerfectStoreConsolidatedTooltip consolidationFormula={consolidationFormula} disabled />
        )}
        <ProgressBar value={percent} />
        <View style={styles.pillarFigures}>
          <Text style={styles.pillarFigure}>{`${mountScoreLabel(percent)}%`}</Text>
          {/* With a bonus the points can pass their maximum. */}
          <Text style={styles.pillarFigure}>
            {breakdown?.hasScoredBonus ? top : `${top}/${bottom}`}
          </Text>
        </View>
        {bonus && (
          <BonusScoreArea score={score} showMaxScore showBackground style={styles.bonusArea} />
        )}
      </View>
      {onPress && (
        <View testID="performance-pillar-icon-container">
          <ChevronRight width={24} height={24} color={styles.pillarFigure.color} />
        </View>
      )}
    </Touchable>
  );
}
