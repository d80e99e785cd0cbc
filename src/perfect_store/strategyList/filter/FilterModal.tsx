import { SheetModal } from '@/perfect_store/components/SheetModal';
import { PerfectStoreMixPanelEvents } from '@/perfect_store/state/PerfectStoreMixPanelEvents';
import { useQorla } from '@/perfect_store/state/useQorla';
import { EmployeeSelectionPage } from '@/perfect_store/strategyList/filter/EmployeeSelectionPage';
import {
  BonusFilter,
  ScoreTypeFilter,
  StatusFilter,
} from '@/perfect_store/strategyList/filter/filterOptions';
import { FiltersPage } from '@/perfect_store/strategyList/filter/FiltersPage';
import { SlidingPages } from '@/perfect_store/strategyList/filter/SlidingPages';
import { useStrategyListFilterDraft } from '@/perfect_store/strategyList/filter/useStrategyListFilterDraft';
import { getMemberName } from '@/perfect_store/strategyList/getMemberName';
import { useStrategyListStore } from '@/perfect_store/strategyList/useStrategyListStore';
import { trackEvent } from '@/services/trackEvent';

/** The sheet with the filters; the employees to choose from are on its second page. */
export function FilterModal() {
  const isQorla = useQorla();
  const isVisible = useStrategyListStore((store) => store.showFilterModal);
  const appliedFilters = useStrategyListStore((store) => store.filterValues);
  const employeeNames = useStrategyListStore((store) => store.availableEmployeeNames);
  const hasBonusStrategies = useStrategyListStore((store) => store.hasBonusStrategies);
  const setShowFilterModal = useStrategyListStore((store) => store.setShowFilterModal);
  const applyFilters = useStrategyListStore((store) => store.applyFilters);
  const { draft, setDraftField, clear, onStatusChange } = useStrategyListFilterDraft({
    isVisible,
    appliedFilters,
  });

  const close = () => {
    trackEvent(PerfectStoreMixPanelEvents.CLOSE_STRATEGY_LIST_FILTER, {
      action: 'Fechou modal de filtros',
    });
    setShowFilterModal(false);
  };
  const apply = () => {
    trackEvent(PerfectStoreMixPanelEvents.APPLY_STRATEGY_LIST_FILTERS, {
      action: 'Aplicou filtros',
      statusFilter: draft.statusFilter
        .map((status) => getMemberName(StatusFilter, status))
        .join(','),
      bonusFilter: getMemberName(BonusFilter, draft.bonusFilter),
      scoreTypeFilter: getMemberName(ScoreTypeFilter, draft.scoreTypeFilter),
      employeeFilter: draft.employeeFilter ?? 'all',
    });
    applyFilters(draft);
    setShowFilterModal(false);
  };

  return (
    <SheetModal isVisible={isVisible} onClose={close}>
      <SlidingPages
        drawFirst={(slideToSecond) => (
          <FiltersPage
            draft={draft}
            showBonusFilter={hasBonusStrategies}
            showEmployeeSection={isQorla === true && employeeNames.length > 0}
            onClose={close}
            onStatusFilterChange={onStatusChange}
            onBonusFilterChange={(bonus) => setDraftField('bonusFilter', bonus)}
            onScoreTypeFilterChange={(scoreType) => setDraftField('scoreTypeFilter', scoreType)}
            onEmployeeButtonPress={slideToSecond}
            onClear={clear}
            onApply={apply}
          />
        )}
        drawSecond={(slideBack) => (
          <EmployeeSelectionPage
            style={{ flex: 1 }}
            selectedName={draft.employeeFilter}
            availableEmployeeNames={employeeNames}
            onBackPress={slideBack}
            onSelectName={(name) => {
              setDraftField('employeeFilter', name);
              slideBack();
            }}
          />
        )}
      />
    </SheetModal>
  );
}
