import { View } from 'react-native';
import {
  formatConsolidatedDatetime,
  formatDatetime,
} from '@/perfect_store/scoreHistory/historyDates';
import type { HistoryScore } from '@/perfect_store/scoreHistory/ScoreHistory';
import { styles } from '@/perfect_store/scoreHistory/scoreHistory.styles';
import { GoalAchieved } from '@/perfect_store/scores/GoalAchieved';
import { PerfectStoreDateText } from '@/perfect_store/scores/PerfectStoreDateText';
import { PerfectStoreStatusIcon } from '@/perfect_store/scores/PerfectStoreStatusIcon';
import { PointAchievedFraction } from '@/perfect_store/scores/PointAchievedFraction';
import { Card } from '@/ui/components/cards/Card';
import { CardBody } from '@/ui/components/cards/CardParts';
import { ChevronRight } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';

/** One past score. */
export function ScoreHistoryCard({
  historyScore: { date, isConsolidated, consolidatedDateRange, score },
}: {
  historyScore: HistoryScore;
}) {
  return (
    <Card>
      <CardBody style={styles.cardRow}>
        <View style={styles.cardColumn}>
          <View style={styles.caption}>
            <PerfectStoreDateText>
              {isConsolidated && consolidatedDateRange
                ? formatConsolidatedDatetime(consolidatedDateRange.start, consolidatedDateRange.end)
                : formatDatetime(date)}
            </PerfectStoreDateText>
            <PerfectStoreStatusIcon statusColor={score.status.color} width={24} height={24} />
          </View>
          <View style={styles.figures}>
            <GoalAchieved
              percentage={score.percent}
              style={{ container: styles.figure, title: styles.percentage }}
            />
            <PointAchievedFraction
              score={score}
              top={28}
              bottom={20}
              style={{ container: styles.figure }}
            />
          </View>
        </View>
        <ChevronRight width={24} height={24} color={Color.BLUE_500} />
      </CardBody>
    </Card>
  );
}
