import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { FilterOptionButton } from '@/perfect_store/components/FilterOptionButton';
import { Styles } from '@/point_of_sale/storeHub/mainStores/mainStores.styles';
import { useStyles } from '@/ui/theme/useStyles';

interface MainStoresButtonsProps {
  filterByBest?: boolean;
  onFilterByBestPress: () => void;
  onFilterByWorstPress: () => void;
}

/** Two buttons that show either the best or the worst shops. */
export function MainStoresButtons({
  filterByBest = true,
  onFilterByBestPress,
  onFilterByWorstPress,
}: MainStoresButtonsProps) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  return (
    <View testID="main-stores-buttons" style={styles.buttons}>
      <FilterOptionButton
        text={t(Resources.STORE_HUB_BEST)}
        selected={filterByBest}
        onPress={onFilterByBestPress}
      />
      <FilterOptionButton
        text={t(Resources.STORE_HUB_WORST)}
        selected={!filterByBest}
        onPress={onFilterByWorstPress}
      />
    </View>
  );
}
