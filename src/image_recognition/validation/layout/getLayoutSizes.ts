import { Spacing } from '@/ui/theme/Spacing';

interface Area {
  width: number;
  height: number;
}

export type LayoutSizes = ReturnType<typeof getLayoutSizes>;

/** The heights of a card and of the button below it, as shares of the card's width. */
const CARD_RATIO = 4 / 3;
const ACTION_RATIO = 0.1;

/** Divides the screen between the photo validation's areas. */
export function getLayoutSizes({ width, height }: Area) {
  const carousel = { width: width - 2 * Spacing.MEDIUM, height: 0.625 * height };
  // On a low screen, a card with the full width would be higher than the carousel.
  const cardWidth = Math.min(
    0.8 * carousel.width,
    (0.9 * carousel.height) / (CARD_RATIO + ACTION_RATIO),
  );
  const cardHeight = CARD_RATIO * cardWidth;
  return {
    headerStyles: { height: 0.175 * height },
    carouselStyles: {
      ...carousel,
      card: { width: cardWidth, height: cardHeight },
      cardFooter: { height: 0.1 * cardHeight },
      dotList: { height: 0.1 * carousel.height },
    },
    footerStyles: { height: 0.2 * height },
  };
}
