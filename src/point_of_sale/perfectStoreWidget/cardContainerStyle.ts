import { Spacing } from '@/ui/theme/Spacing';

/** Narrower than the window, so that the next card peeks in. */
export const cardContainerStyle = (position: number, windowWidth: number) => ({
  width: 0.75 * windowWidth,
  marginLeft: position === 0 ? 0 : Spacing.MEDIUM,
});
