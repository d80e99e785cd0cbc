import { useTranslation } from 'react-i18next';
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { Resources } from '@/i18n/Resources';
import type { ScoreSize } from '@/perfect_store/scores/LabeledScore';
import {
  type BrokenDownScore,
  ScoreBreakdownInfo,
} from '@/perfect_store/scores/ScoreBreakdownInfo';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { padding } from '@/ui/theme/StylesFactory';
import { RobotoOverlineText } from '@/ui/typography/TypographyIndex';

interface BonusScoreAreaProps {
  testID?: string;
  style?: StyleProp<ViewStyle>;
  score: BrokenDownScore;
  showMaxScore?: boolean;
  showBackground?: boolean;
  scoreSize?: ScoreSize;
  showStatusColor?: boolean;
}

export function BonusScoreArea({
  testID = 'bonus-score-area',
  style,
  score,
  showBackground = false,
  ...breakdown
}: BonusScoreAreaProps) {
  const { t } = useTranslation();
  return (
    <View testID={testID} style={[styles.area, showBackground && styles.background, style]}>
      {score.breakdown?.hasScoredBonus ? (
        <ScoreBreakdownInfo score={score} {...breakdown} />
      ) : (
        <RobotoOverlineText color={Color.BLACK_400}>
          {t(Resources.PERFECT_STORE_BONUS_SCORE_NOT_REACHED)}
        </RobotoOverlineText>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { justifyContent: 'center' },
  background: {
    ...padding(Spacing.TINY, Spacing.SMALL),
    borderRadius: 4,
    backgroundColor: Color.BLUE_100,
  },
});
