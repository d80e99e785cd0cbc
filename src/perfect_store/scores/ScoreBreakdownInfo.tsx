import { useTranslation } from 'react-i18next';
import { View, type StyleProp, type ViewStyle } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { LabeledScore, type ScoreSize } from '@/perfect_store/scores/LabeledScore';
import { Styles } from '@/perfect_store/scores/scores.styles';
import type { ScoreBreakdown } from '@/perfect_store/scores/StrategyScore';
import { useStyles } from '@/ui/theme/useStyles';

export interface BrokenDownScore {
  bottom: string;
  breakdown?: ScoreBreakdown;
}

interface ScoreBreakdownInfoProps {
  score: BrokenDownScore;
  style?: StyleProp<ViewStyle>;
  showMaxScore?: boolean;
  scoreSize?: ScoreSize;
  showStatusColor?: boolean;
  testID?: string;
}

/** The points without and with the bonus. */
export function ScoreBreakdownInfo({
  score: { bottom, breakdown },
  style,
  showMaxScore = false,
  scoreSize = 'medium',
  showStatusColor = false,
  testID = 'score-breakdown-info',
}: ScoreBreakdownInfoProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  return (
    <View testID={testID} style={[styles.breakdown, style]}>
      <LabeledScore
        label={t(Resources.PERFECT_STORE_BASE_SCORE)}
        score={breakdown?.baseScore ?? '0'}
        maxScore={showMaxScore ? bottom : undefined}
        scoreSize={scoreSize}
        statusColor={showStatusColor ? breakdown?.baseScoreStatusColor : undefined}
      />
      <LabeledScore
        label={t(Resources.PERFECT_STORE_BONUS)}
        score={breakdown?.bonusScore ?? '0'}
        scoreSize={scoreSize}
        showPlusPrefix
      />
    </View>
  );
}
