import type { ComponentType } from 'react';
import { Resources } from '@/i18n/Resources';
import { PresetOption } from '@/image_recognition/results/sheets/presets/PresetOption';
import type { IconProps } from '@/ui/icons/IconProps';
import {
  CategoryIcon,
  ExclamationTriangleSolidIcon,
  LabelCategoryIcon,
  PackageSolidIcon,
} from '@/ui/icons/IconsIndex';

/** The titles are translation keys. */
export const PRESET_OPTIONS: Record<PresetOption, string> = {
  [PresetOption.WITHOUT_PRICE]: Resources.RI_BOTTOMSHEET_FILTER_WITHOUT_PRICE,
  [PresetOption.WITHOUT_DIMENSION]: Resources.RI_BOTTOMSHEET_FILTER_WITHOUT_DIMENSION,
  [PresetOption.REQUIRED]: Resources.RI_BOTTOMSHEET_FILTER_REQUIRED,
  [PresetOption.OPTIONAL]: Resources.RI_BOTTOMSHEET_FILTER_OPTIONAL,
  [PresetOption.OWN]: Resources.RI_BOTTOMSHEET_FILTER_OWN,
  [PresetOption.CONCURRENT]: Resources.RI_BOTTOMSHEET_FILTER_CONCURRENT,
  [PresetOption.CATEGORY]: Resources.RI_BOTTOMSHEET_FILTER_CATEGORY,
};

export const PRESET_OPTIONS_ICONS: Record<PresetOption, ComponentType<IconProps>> = {
  [PresetOption.WITHOUT_PRICE]: ExclamationTriangleSolidIcon,
  [PresetOption.WITHOUT_DIMENSION]: ExclamationTriangleSolidIcon,
  [PresetOption.REQUIRED]: LabelCategoryIcon,
  [PresetOption.OPTIONAL]: LabelCategoryIcon,
  [PresetOption.OWN]: PackageSolidIcon,
  [PresetOption.CONCURRENT]: PackageSolidIcon,
  [PresetOption.CATEGORY]: CategoryIcon,
};

/** The options in the order in which the sheet shows them. */
export const PRESET_OPTIONS_LIST = Object.values(PresetOption).map((id) => ({
  id,
  title: PRESET_OPTIONS[id],
}));
