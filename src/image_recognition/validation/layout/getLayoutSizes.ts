import { Spacing } from '@/ui/theme/Spacing';

interface Area {
  width: number;
  height: number;
}

export type LayoutSizes = ReturnType<typeof getLayoutSizes>;

/** A card's height by its width, and what its footer's action adds below it. */
const CARD_RATIO = 4 / 3;
const ACTION_RATIO = 0.1;

/** How the photo validation shares out its screen area. */
export function getLayoutSizes({ width, height }: Area) {
  const carousel = { width: width - 2 * Spacing.MEDIUM, height: 0.625 * height };
  // On a low screen a card that is as wide as it may be would run out of the carousel.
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
