import { Resources } from '@/i18n/Resources';
import { ScoreStatusLabel } from '@/perfect_store/scores/standings/ScoreStatusLabel';

export const StatusFilter = { ALL: 0, PERFECT: 1, WARNING: 2, CRITICAL: 3 } as const;
export type StatusFilter = (typeof StatusFilter)[keyof typeof StatusFilter];

export const BonusFilter = { ALL: 0, WITH_BONUS: 1, WITHOUT_BONUS: 2 } as const;
export type BonusFilter = (typeof BonusFilter)[keyof typeof BonusFilter];

export const ScoreTypeFilter = { ALL: 0, DIARY: 1, CONSOLIDATED: 2 } as const;
export type ScoreTypeFilter = (typeof ScoreTypeFilter)[keyof typeof ScoreTypeFilter];

/** One choice of a filter; its label is a translation key. */
export interface FilterOption<Value> {
  value: Value;
  label: string;
}

const all = { value: 0, label: Resources.PERFECT_STORE_STRATEGY_LIST_FILTER_ALL } as const;

export const statusOptions: FilterOption<StatusFilter>[] = [
  all,
  {
    value: StatusFilter.PERFECT,
    label: Resources.PERFECT_STORE_STRATEGY_LIST_STATUS_SUCCESS,
  },
  {
    value: StatusFilter.WARNING,
    label: Resources.PERFECT_STORE_STRATEGY_LIST_STATUS_WARNING,
  },
  {
    value: StatusFilter.CRITICAL,
    label: Resources.PERFECT_STORE_STRATEGY_LIST_STATUS_CRITICAL,
  },
];

export const bonusOptions: FilterOption<BonusFilter>[] = [
  all,
  { value: BonusFilter.WITH_BONUS, label: Resources.PERFECT_STORE_WITH_BONUS },
  {
    value: BonusFilter.WITHOUT_BONUS,
    label: Resources.PERFECT_STORE_STRATEGY_LIST_WITHOUT_BONUS,
  },
];

export const scoreTypeOptions: FilterOption<ScoreTypeFilter>[] = [
  all,
  {
    value: ScoreTypeFilter.DIARY,
    label: Resources.PERFECT_STORE_STRATEGY_LIST_SCORE_TYPE_DIARY,
  },
  {
    value: ScoreTypeFilter.CONSOLIDATED,
    label: Resources.PERFECT_STORE_STRATEGY_LIST_SCORE_TYPE_CONSOLIDATED,
  },
];

export const STATUS_FILTER_TO_LABEL: Record<
  Exclude<StatusFilter, typeof StatusFilter.ALL>,
  ScoreStatusLabel
> = {
  [StatusFilter.PERFECT]: ScoreStatusLabel.PERFECT,
  [StatusFilter.WARNING]: ScoreStatusLabel.WARNING,
  [StatusFilter.CRITICAL]: ScoreStatusLabel.CRITICAL,
};
