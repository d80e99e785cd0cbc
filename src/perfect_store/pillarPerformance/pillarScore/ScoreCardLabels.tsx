import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/perfect_store/pillarPerformance/pillarScore/PillarScoreCard.styles';
import { useStyles } from '@/ui/theme/useStyles';

export function ScoreCardLabels({ labelMobile }: { labelMobile: string }) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  return (
    <View testID="score-card-labels" style={styles.labels}>
      <Text numberOfLines={1} style={styles.label}>
        {t(Resources.PERFECT_STORE_ACHIEVED_PERCENT_LABEL)}
      </Text>
      <Text numberOfLines={1} style={styles.label}>
        {labelMobile || t(Resources.PERFECT_STORE_POINTS_ACHIEVED)}
      </Text>
    </View>
  );
}
