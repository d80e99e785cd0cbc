import { Spacing } from '@/ui/theme/Spacing';

const GAP_SIZES = {
  xsmall: Spacing.EXTRA_SMALL,
  small: Spacing.SMALL,
  medium: Spacing.MEDIUM,
  large: Spacing.LARGE,
  huge: Spacing.HUGE,
  massive: Spacing.MASSIVE,
};

type GapName = keyof typeof GAP_SIZES;
export type GapProps = Partial<Record<GapName, boolean>>;

/** If several sizes are set, the smallest counts. */
export function getGapSize(flags: GapProps): number {
  const name = (Object.keys(GAP_SIZES) as GapName[]).find((name) => flags[name]);
  return name ? GAP_SIZES[name] : 0;
}
