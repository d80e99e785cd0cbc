import { useTranslation } from 'react-i18next';
import { Text } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/perfect_store/strategyDetails/score/strategyScore.styles';
import { Card } from '@/ui/components/cards/Card';
import { CardBody } from '@/ui/components/cards/CardParts';
import { Touchable } from '@/ui/components/Touchable';
import { ChevronRight } from '@/ui/icons/IconsIndex';
import { useStyles } from '@/ui/theme/useStyles';

/** The card that opens the score history. */
export function ScoreHistoryCard({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  return (
    <Touchable testID="score-history-card" accessibilityRole="button" onPress={onPress}>
      <Card>
        <CardBody style={styles.historyRow}>
          <Text style={[styles.heading, styles.historyTitle]}>
            {t(Resources.PERFECT_STORE_SCORE_HISTORY)}
          </Text>
          <ChevronRight width={24} height={24} color={styles.pillarFigure.color} />
        </CardBody>
      </Card>
    </Touchable>
  );
}
