import { Spacing } from '@/ui/theme/Spacing';

export const NUM_COLUMNS = 3;
/** A card's width by its height. */
export const CARD_ASPECT_RATIO = 0.75;
/** To the left and right of all cards. */
export const GRID_PADDING = Spacing.MEDIUM;
/** Between the cards of a row and below each card. */
export const GAP = Spacing.TINY;

export const getCardWidth = (windowWidth: number): number =>
  (windowWidth - 2 * GRID_PADDING - GAP * (NUM_COLUMNS - 1)) / NUM_COLUMNS;

export const getRowHeight = (cardWidth: number): number => cardWidth / CARD_ASPECT_RATIO + GAP;
