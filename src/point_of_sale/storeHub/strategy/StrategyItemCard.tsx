import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { PerfectStoreStatusIcon } from '@/perfect_store/scores/PerfectStoreStatusIcon';
import { IconStatusColor } from '@/perfect_store/scores/standings/IconStatusColor';
import { ScoreStatusTypes } from '@/perfect_store/scores/standings/ScoreStatusTypes';
import type { StoreHubStrategy } from '@/point_of_sale/storeHub/api/storeHubRecords';
import { Styles } from '@/point_of_sale/storeHub/strategy/strategy.styles';
import { StrategyScoreText } from '@/point_of_sale/storeHub/strategy/StrategyScoreText';
import { useStyles } from '@/ui/theme/useStyles';

function getStatusIconColor(standingKey?: string): string {
  if (standingKey === ScoreStatusTypes.CRITICAL) return IconStatusColor.CRITICAL;
  return standingKey === ScoreStatusTypes.WARNING
    ? IconStatusColor.IN_ATTENTION
    : IconStatusColor.PERFECT_STORE;
}

/** The chosen strategy's score in the chosen period. */
export function StrategyItemCard({ strategy }: { strategy: StoreHubStrategy }) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  return (
    <View style={[styles.card, styles.period]}>
      <PerfectStoreStatusIcon
        width={47}
        height={47}
        statusColor={getStatusIconColor(strategy.standing?.key)}
      />
      <View style={styles.periodTexts}>
        <View style={styles.periodLine}>
          <Text style={styles.periodText}>{strategy.period}</Text>
          <Text style={styles.periodText}>
            {t(
              strategy.consolidationEnabled
                ? Resources.CONSOLIDATED_STRATEGY_LABEL
                : Resources.DAILY_STRATEGY_LABEL,
            )}
          </Text>
        </View>
        <StrategyScoreText strategy={strategy} style={styles.periodScore} />
      </View>
    </View>
  );
}
