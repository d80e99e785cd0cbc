import { Fragment } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { ScoreStatusTypes } from '@/perfect_store/scores/standings/ScoreStatusTypes';
import type { ScoreRangesReport } from '@/point_of_sale/storeHub/api/storeHubRecords';
import { ScoreRangesRow } from '@/point_of_sale/storeHub/strategy/ScoreRangesRow';
import { Styles } from '@/point_of_sale/storeHub/strategy/strategy.styles';
import { Spacing } from '@/ui/theme/Spacing';
import { useStyles } from '@/ui/theme/useStyles';

export function ScoreRangesTable({ report }: { report: ScoreRangesReport }) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const ranges = [
    { type: ScoreStatusTypes.PERFECT, range: report.perfectRange },
    { type: ScoreStatusTypes.WARNING, range: report.warningRange },
    { type: ScoreStatusTypes.CRITICAL, range: report.criticalRange },
  ];
  return (
    <View style={[styles.card, ownStyles.card]}>
      <Text testID="score-range" style={[styles.bold, styles.itemName, ownStyles.title]}>
        {`${report.totalPos} ${t(Resources.STORE_HUB_POS_BY_SCORE_RANGES)}`}
      </Text>
      {ranges.map(({ type, range }, position) => (
        <Fragment key={type}>
          {position > 0 && <View testID="row-spacer" style={ownStyles.spacer} />}
          <ScoreRangesRow type={type} rangeInfo={range} />
        </Fragment>
      ))}
    </View>
  );
}

const ownStyles = StyleSheet.create({
  card: { marginTop: Spacing.MEDIUM, padding: Spacing.MEDIUM },
  title: { marginBottom: Spacing.MEDIUM },
  spacer: { height: Spacing.SMALL },
});
