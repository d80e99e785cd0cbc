import { Text, View, type StyleProp, type ViewStyle } from 'react-native';
import { withColon } from '@/i18n/withColon';
import { Styles } from '@/perfect_store/scores/scores.styles';
import { Color } from '@/ui/theme/Color';
import { useStyles } from '@/ui/theme/useStyles';
import { RobotoOverlineText } from '@/ui/typography/TypographyIndex';

export type ScoreSize = 'medium' | 'tall';

interface LabeledScoreProps {
  label: string;
  score: string;
  maxScore?: string;
  showPlusPrefix?: boolean;
  scoreSize?: ScoreSize;
  statusColor?: string;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

export function LabeledScore({
  label,
  score,
  maxScore,
  showPlusPrefix = false,
  scoreSize = 'medium',
  statusColor,
  style,
  testID = 'labeled-score',
}: LabeledScoreProps) {
  const styles = useStyles(Styles);
  const value = maxScore ? `${score}/${maxScore}` : score;
  return (
    <View testID={testID} style={[styles.labeledScore, style]}>
      <RobotoOverlineText color={Color.BLACK_400}>{`${withColon(label)} `}</RobotoOverlineText>
      <Text
        testID="labeled-score-value"
        style={[
          styles.scoreValue,
          { fontSize: scoreSize === 'medium' ? 14 : 18 },
          !!statusColor && { color: statusColor },
        ]}
      >
        {showPlusPrefix ? `+${value}` : value}
      </Text>
    </View>
  );
}
