import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { PerfectStoreMixPanelEvents } from '@/perfect_store/state/PerfectStoreMixPanelEvents';
import { selectIsFilterSelected } from '@/perfect_store/strategyList/createStrategyListStore';
import { sortOptions } from '@/perfect_store/strategyList/sort/sortOptions';
import { Styles } from '@/perfect_store/strategyList/strategyList.styles';
import { useStrategyListStore } from '@/perfect_store/strategyList/useStrategyListStore';
import { trackEvent } from '@/services/trackEvent';
import { Touchable } from '@/ui/components/Touchable';
import { ChevronDown, Funnel } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { useStyles } from '@/ui/theme/useStyles';

export function StrategyListHeader({ strategyQuantity = 0 }: { strategyQuantity?: number }) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const sortOption = useStrategyListStore((store) => store.sortOption);
  const isFilterSelected = useStrategyListStore(selectIsFilterSelected);
  const setShowSortModal = useStrategyListStore((store) => store.setShowSortModal);
  const setShowFilterModal = useStrategyListStore((store) => store.setShowFilterModal);
  const { label } = sortOptions.find(({ value }) => value === sortOption) ?? sortOptions[0];

  const openSort = () => {
    trackEvent(PerfectStoreMixPanelEvents.OPEN_STRATEGY_LIST_SORT, {
      action: 'Abriu modal de ordenação',
    });
    setShowSortModal(true);
  };
  const openFilter = () => {
    trackEvent(PerfectStoreMixPanelEvents.OPEN_STRATEGY_LIST_FILTER, {
      action: 'Abriu modal de filtros',
    });
    setShowFilterModal(true);
  };

  return (
    <View style={styles.header}>
      <Text style={styles.count}>
        {t(Resources.PERFECT_STORE_STRATEGY_LIST_COUNT, { count: strategyQuantity })}
      </Text>
      <View style={styles.controls}>
        <Touchable
          testID="strategy-list-sort-button"
          accessibilityRole="button"
          hitSlop={Spacing.EXTRA_SMALL}
          style={[styles.control, styles.sort]}
          onPress={openSort}
        >
          <Text numberOfLines={2} style={styles.sortText}>
            {t(label)}
          </Text>
          <ChevronDown width={16} height={16} color={styles.sortText.color} />
        </Touchable>
        <Touchable
          testID="strategy-list-filter-button"
          accessibilityRole="button"
          accessibilityLabel={t(Resources.PERFECT_STORE_STRATEGY_LIST_FILTERS)}
          accessibilityState={{ selected: isFilterSelected }}
          hitSlop={Spacing.EXTRA_SMALL}
          style={[styles.control, styles.filter, isFilterSelected && styles.filterActive]}
          onPress={openFilter}
        >
          <Funnel
            width={20}
            height={20}
            color={isFilterSelected ? Color.WHITE : styles.sortText.color}
          />
        </Touchable>
      </View>
    </View>
  );
}
