import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { ScoreStatusTypes } from '@/perfect_store/scores/standings/ScoreStatusTypes';
import type { ScoreRange } from '@/point_of_sale/storeHub/api/storeHubRecords';
import { rangeColors, styles } from '@/point_of_sale/storeHub/strategy/ScoreRangesRow.styles';

interface ScoreRangesRowProps {
  type?: ScoreStatusTypes;
  rangeInfo: ScoreRange;
}

/** How many points of sale lie in one range of scores. */
export function ScoreRangesRow({
  type = ScoreStatusTypes.PERFECT,
  rangeInfo: { totalPos, standing },
}: ScoreRangesRowProps) {
  const { t } = useTranslation();
  const { bar, text: color } = rangeColors[type];
  return (
    <View testID="score-range-row" style={[styles.bar, { backgroundColor: bar }]}>
      <View style={styles.count}>
        <Text style={[styles.number, { color }]}>{totalPos}</Text>
        <Text style={[styles.caption, { color }]}>{t(Resources.STORE_HUB_POSS)}</Text>
      </View>
      <View style={[styles.line, { backgroundColor: color }]} />
      <View style={styles.range}>
        <Text style={[styles.label, { color }]}>{standing.labelMobile}</Text>
        <Text style={[styles.caption, { color }]}>
          {t(Resources.STORE_HUB_SCORE_RANGE, { start: standing.start, end: standing.end })}
        </Text>
      </View>
    </View>
  );
}
