import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { TitledModal } from '@/perfect_store/components/TitledModal';
import { PerfectStoreMixPanelEvents } from '@/perfect_store/state/PerfectStoreMixPanelEvents';
import { getMemberName } from '@/perfect_store/strategyList/getMemberName';
import { SortOption } from '@/perfect_store/strategyList/sort/sortOptions';
import { SortSelectionList } from '@/perfect_store/strategyList/sort/SortSelectionList';
import { Styles } from '@/perfect_store/strategyList/strategyList.styles';
import { useStrategyListStore } from '@/perfect_store/strategyList/useStrategyListStore';
import { trackEvent } from '@/services/trackEvent';
import { useStyles } from '@/ui/theme/useStyles';

export function SortModal() {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const isVisible = useStrategyListStore((store) => store.showSortModal);
  const sortOption = useStrategyListStore((store) => store.sortOption);
  const setShowSortModal = useStrategyListStore((store) => store.setShowSortModal);
  const setSortOption = useStrategyListStore((store) => store.setSortOption);

  const close = () => {
    trackEvent(PerfectStoreMixPanelEvents.CLOSE_STRATEGY_LIST_SORT, {
      action: 'Fechou modal de ordenação',
    });
    setShowSortModal(false);
  };
  const choose = (option: SortOption) => {
    trackEvent(PerfectStoreMixPanelEvents.SELECT_STRATEGY_LIST_SORT, {
      action: 'Selecionou ordenação',
      sortOption: getMemberName(SortOption, option),
    });
    setSortOption(option);
    setShowSortModal(false);
  };

  return (
    <TitledModal
      title={t(Resources.SORT_BY)}
      isVisible={isVisible}
      headerStyle={styles.sortHeader}
      style={styles.rows}
      onClose={close}
    >
      <SortSelectionList selectedOption={sortOption} onOptionPress={choose} />
    </TitledModal>
  );
}
