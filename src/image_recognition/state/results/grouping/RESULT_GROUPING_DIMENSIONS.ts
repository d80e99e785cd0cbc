import { ResultGroupingDimension } from '@/image_recognition/state/enums/results';
import type { ResultItem } from '@/image_recognition/state/results/ResultItem';
import { i18n } from '@/i18n/i18n';
import { Resources } from '@/i18n/Resources';

export interface GroupingDimension {
  idField: keyof ResultItem;
  nameField: keyof ResultItem;
  label: string;
  /** The group of the items that have no id in this dimension. */
  fallbackId: string;
  fallbackName: string;
}

export const RESULT_GROUPING_DIMENSIONS: Record<ResultGroupingDimension, GroupingDimension> = {
  [ResultGroupingDimension.CATEGORY]: {
    idField: 'categoryId',
    nameField: 'categoryName',
    label: i18n.t(Resources.RI_GROUPED_RESULT_ITEM_CATEGORY_LABEL),
    fallbackId: 'no-category',
    fallbackName: i18n.t(Resources.RI_GROUPED_RESULT_ITEM_CATEGORY_LABEL_FALLBACK),
  },
  [ResultGroupingDimension.BRAND]: {
    idField: 'brandId',
    nameField: 'brandName',
    label: i18n.t(Resources.RI_GROUPED_RESULT_ITEM_BRAND_LABEL),
    fallbackId: 'no-brand',
    fallbackName: i18n.t(Resources.RI_GROUPED_RESULT_ITEM_BRAND_LABEL_FALLBACK),
  },
  [ResultGroupingDimension.SUPER_CATEGORY]: {
    idField: 'superCategoryId',
    nameField: 'superCategoryName',
    label: i18n.t(Resources.RI_GROUPED_RESULT_ITEM_SUPER_CATEGORY_LABEL),
    fallbackId: 'no-super-category',
    fallbackName: i18n.t(Resources.RI_GROUPED_RESULT_ITEM_SUPER_CATEGORY_LABEL_FALLBACK),
  },
  [ResultGroupingDimension.LINE]: {
    idField: 'lineId',
    nameField: 'lineName',
    label: i18n.t(Resources.RI_GROUPED_RESULT_ITEM_LINE_LABEL),
    fallbackId: 'no-line',
    fallbackName: i18n.t(Resources.RI_GROUPED_RESULT_ITEM_LINE_LABEL_FALLBACK),
  },
};

export const DEFAULT_RESULT_GROUPING_HIERARCHY: ResultGroupingDimension[] = [
  ResultGroupingDimension.CATEGORY,
  ResultGroupingDimension.BRAND,
];
