import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { withColon } from '@/i18n/withColon';
import { Styles } from '@/perfect_store/pillarPerformance/criteria/criteria.styles';
import { PointLabels } from '@/perfect_store/pillarPerformance/criteria/PointLabels';
import type { ConditionModel } from '@/perfect_store/pillarPerformance/data/PillarPerformanceModel';
import { useStyles } from '@/ui/theme/useStyles';

interface PillarConditionRowProps {
  condition: ConditionModel;
  /** The condition belongs to a group that scores as a whole, so it has no points of its own. */
  isCompound?: boolean;
}

export function PillarConditionRow({ condition, isCompound = false }: PillarConditionRowProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const { title, expectedValue, result, reported } = condition;
  return (
    <View style={styles.row}>
      <View style={styles.rowText}>
        <Text style={styles.conditionTitle}>{title}</Text>
        <Text style={styles.conditionText}>
          {`${withColon(t(Resources.PERFECT_STORE_PILLARS_PERFORMANCE_ITEM_FORMULA_EXTERNAL_LABEL))} `}
          <Text style={styles.bold}>{expectedValue}</Text>
        </Text>
        <Text style={styles.conditionText}>
          {`${withColon(t(Resources.PERFECT_STORE_PILLARS_PERFORMANCE_ITEM_RESULT_LABEL))} `}
          <Text style={[styles.bold, reported ? styles.reported : styles.unreported]}>
            {result}
          </Text>
        </Text>
      </View>
      {!isCompound && <PointLabels item={condition} />}
    </View>
  );
}
