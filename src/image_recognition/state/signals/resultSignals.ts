import { Tabs } from '@/image_recognition/results/state/enums/Tabs';
import type { ResultGroup } from '@/image_recognition/results/state/grouping/ResultGroup';
import type { ResultItem } from '@/image_recognition/results/state/ResultItem';
import { defaultResultScreenConfig } from '@/image_recognition/results/state/ResultScreenConfig';
import {
  defaultResultScreenFilter,
  type ResultCategory,
} from '@/image_recognition/results/state/ResultScreenFilter';
import { createSignal } from '@/image_recognition/state/signals/createSignal';

export const resultScreenConfig = createSignal(defaultResultScreenConfig);
export const resultScreenFilters = createSignal(defaultResultScreenFilter);
/** What is chosen in an open filter sheet and not applied yet. */
export const temporaryResultScreenFilters = createSignal(defaultResultScreenFilter);
/** The addresses of the recognised photos. */
export const resultScreenImages = createSignal<string[]>([]);
export const resultScreenList = createSignal<ResultItem[]>([]);
export const resultScreenCategoriesList = createSignal<ResultCategory[]>([]);
export const resultScreenGroupedList = createSignal<ResultGroup[]>([]);
export const resultScreenActiveTab = createSignal<Tabs>(Tabs.AVAILABLE);

export const isMassEditing = createSignal(false);
/** EANs in the order of their selection. */
export const massEditingSelectedProducts = createSignal<string[]>([]);
export const resultScreenEditedWithMassEdit = createSignal(false);

/** Remote flags; they outlast the closing of the results. */
export const shouldShowPromotionalTags = createSignal(false);
export const shouldSkipHomeScreen = createSignal(false);
export const shouldGroupResultListProducts = createSignal(false);
