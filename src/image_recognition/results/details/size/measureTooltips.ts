import { Resources } from '@/i18n/Resources';
import type { TooltipContent } from '@/image_recognition/results/details/inputs/InputLabel';
import type { SizeGroup } from '@/image_recognition/results/details/size/sizeGroups';

type MeasureTooltips = Record<keyof SizeGroup['measures'], TooltipContent>;

/** Explains how to count products on a shelf or a pallet. */
export const MEASURE_TOOLTIPS: MeasureTooltips = {
  facingCm: {
    title: Resources.RI_FACING_CM_FIELD_TOOLTIP,
    description: Resources.RI_FACING_CM_FIELD_TOOLTIP_EXAMPLE,
  },
  facingLinear: {
    title: Resources.RI_LINEAR_FACING_FIELD_TOOLTIP,
    description: Resources.RI_LINEAR_FACING_FIELD_TOOLTIP_EXAMPLE,
  },
  facing: {
    title: Resources.RI_FACING_FIELD_TOOLTIP,
    description: Resources.RI_FACING_FIELD_TOOLTIP_EXAMPLE,
  },
};

/** Explains how to count products in all places together. */
export const TOTAL_TOOLTIPS: MeasureTooltips = {
  facingCm: {
    title: Resources.RI_FACING_CM_TOTAL_FIELD_TOOLTIP,
    description: Resources.RI_FACING_CM_TOTAL_FIELD_TOOLTIP_EXAMPLE,
  },
  facingLinear: {
    title: Resources.RI_FACING_LINEAR_TOTAL_FIELD_TOOLTIP,
    description: Resources.RI_FACING_LINEAR_TOTAL_FIELD_TOOLTIP_EXAMPLE,
  },
  facing: {
    title: Resources.RI_FACING_TOTAL_FIELD_TOOLTIP,
    description: Resources.RI_FACING_TOTAL_FIELD_TOOLTIP_EXAMPLE,
  },
};
