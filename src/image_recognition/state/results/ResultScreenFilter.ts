import { DEFAULT_SORT, type SortOption } from '@/image_recognition/state/enums/results';

export interface ResultCategory {
  categoryId: string;
  categoryName: string;
}

export interface ResultScreenFilter {
  nameFilter: string;
  presetFilter: string[];
  sortFilter: SortOption;
  categoryFilter?: ResultCategory;
}

export const defaultResultScreenFilter: ResultScreenFilter = {
  nameFilter: '',
  presetFilter: [],
  sortFilter: DEFAULT_SORT,
};
