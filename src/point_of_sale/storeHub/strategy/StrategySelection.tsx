import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/point_of_sale/storeHub/strategy/strategy.styles';
import type { StrategyChoice } from '@/point_of_sale/storeHub/strategy/StrategyChoice';
import { StrategySelectionButtons } from '@/point_of_sale/storeHub/strategy/StrategySelectionButtons';
import { StrategySelectionTable } from '@/point_of_sale/storeHub/strategy/StrategySelectionTable';
import { useStyles } from '@/ui/theme/useStyles';

export function StrategySelection(choice: StrategyChoice) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  return (
    <View>
      <Text style={[styles.bold, styles.listTitle]}>{t(Resources.STORE_HUB_STRATEGY_LIST)}</Text>
      <View style={styles.list}>
        <StrategySelectionButtons {...choice} />
        <StrategySelectionTable {...choice} />
      </View>
    </View>
  );
}
