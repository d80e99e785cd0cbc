import { Spacing } from '@/ui/theme/Spacing';
import { size } from '@/ui/theme/StylesFactory';

export type ButtonSize = 'small' | 'medium' | 'large';

const ICON_SIZES: Record<ButtonSize, number> = {
  small: Spacing.EXTRA_SMALL + Spacing.MEDIUM,
  medium: Spacing.LARGE,
  large: Spacing.HUGE,
};

/** A button whose height is given as a number has medium icons. */
export function getIconSize(buttonSize: ButtonSize | number) {
  const side = ICON_SIZES[typeof buttonSize === 'number' ? 'medium' : buttonSize];
  return size(side, side);
}
