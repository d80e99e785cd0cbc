import { useState } from 'react';
import { StatusFilter } from '@/perfect_store/strategyList/filter/filterOptions';
import {
  DEFAULT_FILTER_VALUES,
  type FilterValues,
} from '@/perfect_store/strategyList/filter/FilterValues';

interface FilterDraftOptions {
  isVisible: boolean;
  appliedFilters: FilterValues;
}

/**
 * The choice in the filter sheet before it is applied. Each opening starts with the applied
 * filters.
 */
export function useStrategyListFilterDraft({ isVisible, appliedFilters }: FilterDraftOptions) {
  const [draft, setDraft] = useState(appliedFilters);
  const [wasVisible, setWasVisible] = useState(isVisible);
  if (isVisible !== wasVisible) {
    setWasVisible(isVisible);
    if (isVisible) setDraft(appliedFilters);
  }

  const setDraftField = <Field extends keyof FilterValues>(
    field: Field,
    value: FilterValues[Field],
  ) => setDraft((current) => ({ ...current, [field]: value }));

  return {
    draft,
    setDraftField,
    clear: () => setDraft(DEFAULT_FILTER_VALUES),
    onStatusChange: (status: StatusFilter) =>
      setDraft((current) => ({
        ...current,
        statusFilter: toggleStatus(current.statusFilter, status),
      })),
  };
}

function toggleStatus(chosen: StatusFilter[], status: StatusFilter): StatusFilter[] {
  if (status === StatusFilter.ALL) return [StatusFilter.ALL];
  const others = chosen.filter((other) => other !== StatusFilter.ALL && other !== status);
  const statuses = chosen.includes(status) ? others : [...others, status];
  return statuses.length > 0 ? statuses : [StatusFilter.ALL];
}
