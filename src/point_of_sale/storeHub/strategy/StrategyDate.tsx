import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import type { StoreHubStrategy } from '@/point_of_sale/storeHub/api/storeHubRecords';
import { Styles } from '@/point_of_sale/storeHub/strategy/strategy.styles';
import { DateButton } from '@/ui/components/DateButton';
import { useStyles } from '@/ui/theme/useStyles';

interface StrategyDateProps {
  strategy: StoreHubStrategy;
  selectedPeriodIndex: number;
  onDatePress: () => void;
}

/** The heading over the scores, with the names of the strategy and the period. */
export function StrategyDate({ strategy, selectedPeriodIndex, onDatePress }: StrategyDateProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const isCurrent = selectedPeriodIndex === 0;
  return (
    <View style={styles.date}>
      <Text style={[styles.bold, styles.dateTitle]}>{strategy.name}</Text>
      {selectedPeriodIndex < strategy.periods.length && (
        <View style={styles.periodLine}>
          <DateButton
            date={strategy.periods[selectedPeriodIndex].period}
            onDatePress={onDatePress}
          />
          <Text style={styles.periodText}>
            {t(
              isCurrent
                ? Resources.STORE_HUB_STRATEGY_DATE_CURRENT
                : Resources.STORE_HUB_STRATEGY_DATE_HISTORICAL,
            )}
          </Text>
        </View>
      )}
    </View>
  );
}
