import { PresetOption } from '@/image_recognition/results/sheets/presets/PresetOption';
import type { ResultCategory } from '@/image_recognition/state/results/ResultScreenFilter';

export const ActiveFilter = { PRESET: 0, CATEGORY: 1 } as const;

export type ActiveFilter = (typeof ActiveFilter)[keyof typeof ActiveFilter];

export interface FilterBadge {
  id: string;
  value: string;
  kind: ActiveFilter;
}

/** The chips above the list. The preset `CATEGORY` has none, since the category has its own. */
export function getFilteredActiveBadges(
  presets: readonly string[],
  category?: ResultCategory,
): FilterBadge[] {
  const badges: FilterBadge[] = presets
    .filter((option) => option !== PresetOption.CATEGORY)
    .map((option) => ({ id: option, value: option, kind: ActiveFilter.PRESET }));
  if (category?.categoryId) {
    const { categoryId: id, categoryName: value } = category;
    badges.push({ id, value, kind: ActiveFilter.CATEGORY });
  }
  return badges;
}
