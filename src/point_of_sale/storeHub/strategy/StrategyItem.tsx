import { useTranslation } from 'react-i18next';
import { Text } from 'react-native';
import { Resources } from '@/i18n/Resources';
import type { StoreHubStrategy } from '@/point_of_sale/storeHub/api/storeHubRecords';
import { Styles } from '@/point_of_sale/storeHub/strategy/strategy.styles';
import { StrategyScoreText } from '@/point_of_sale/storeHub/strategy/StrategyScoreText';
import { useStyles } from '@/ui/theme/useStyles';

/** One row of the strategies to choose from. */
export function StrategyItem({ strategy }: { strategy: StoreHubStrategy }) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  return (
    <>
      <Text numberOfLines={1} style={[styles.bold, styles.itemName]}>
        {strategy.name}
      </Text>
      {strategy.lastUpdated === null ? (
        <Text style={styles.noData}>{t(Resources.STORE_HUB_STRATEGY_NO_DATA)}</Text>
      ) : (
        <StrategyScoreText strategy={strategy} />
      )}
    </>
  );
}
