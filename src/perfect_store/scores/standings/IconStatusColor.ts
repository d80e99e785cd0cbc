import { Color } from '@/ui/theme/Color';

/** The colours of the stars that explain the standings. */
export const IconStatusColor = {
  CRITICAL: Color.RED_600,
  IN_ATTENTION: Color.YELLOW_400,
  PERFECT_STORE: Color.GREEN_700,
} as const;
