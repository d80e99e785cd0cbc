import { Text, View } from 'react-native';
import { Styles } from '@/perfect_store/pillarPerformance/criteria/criteria.styles';
import { PointLabels } from '@/perfect_store/pillarPerformance/criteria/PointLabels';
import type { ConsolidationSummaryModel } from '@/perfect_store/pillarPerformance/data/PillarPerformanceModel';
import { useStyles } from '@/ui/theme/useStyles';

interface ConsolidationSummaryRowProps {
  summary: ConsolidationSummaryModel;
  isCompound?: boolean;
}

/** One day of a criterion that scores by the average of several days. */
export function ConsolidationSummaryRow({
  summary,
  isCompound = false,
}: ConsolidationSummaryRowProps) {
  const styles = useStyles(Styles);
  return (
    <View testID="consolidation-summary-row" style={[styles.row, styles.summaryRow]}>
      <Text style={styles.conditionTitle}>{summary.executionBaseDate}</Text>
      {!isCompound && <PointLabels item={summary} />}
    </View>
  );
}
