import { Color } from '@/ui/theme/Color';

interface LabelColors {
  color: string;
  backgroundColor: string;
}

const LABEL_COLORS = new Map<string | undefined, LabelColors>([
  ['perfect-store', { color: '#701FA9', backgroundColor: '#EFD9FD' }],
  ['mandatory', { color: Color.ORANGE_800, backgroundColor: Color.ORANGE_100 }],
  ['optional', { color: Color.TEAL_800, backgroundColor: Color.TEAL_100 }],
  ['outOfStock', { color: Color.BLACK_700, backgroundColor: Color.BLACK_100 }],
]);
const DEFAULT_COLORS: LabelColors = { color: Color.BLACK_800, backgroundColor: Color.BLACK_100 };

export const parseLabelKeyToColorValue = (labelKey?: string): LabelColors =>
  LABEL_COLORS.get(labelKey) ?? DEFAULT_COLORS;
