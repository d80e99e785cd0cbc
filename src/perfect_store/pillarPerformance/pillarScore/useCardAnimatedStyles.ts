import { useAnimatedStyle, type SharedValue } from 'react-native-reanimated';
import {
  foldWithScroll,
  HEIGHT_INPUT,
  OPACITY_INPUT,
} from '@/perfect_store/pillarPerformance/pillarScore/foldWithScroll';

/** The scroll offsets between which each value moves. */
const TITLE_PADDING_RIGHT_INPUT = [0, 30];
const SCORE_TOP_MARGIN_INPUT = [15, 50];
const SCORE_FONT_SIZE_INPUT = [0, 50];

const TITLE_MARGIN_BOTTOM_OUTPUT = [20, 0];
const OPACITY_OUTPUT = [1, 0];
const PERCENTAGE_HEIGHT_OUTPUT = [45, 0];
const SCORE_FONT_SIZE_OUTPUT = [34, 24];
const BOTTOM_CONTENT_HEIGHT_OUTPUT = [33, 0];

/** How much lower the folded card is. */
export const CARD_FOLD =
  TITLE_MARGIN_BOTTOM_OUTPUT[0] + PERCENTAGE_HEIGHT_OUTPUT[0] + BOTTOM_CONTENT_HEIGHT_OUTPUT[0];

/** The gaps between the title and the points once they share a line. */
const TITLE_PADDING_RIGHT_ADJUST = 10;
const SCORE_TOP_MARGIN_ADJUST = 2;

interface CardMeasures {
  scrollOffset: SharedValue<number>;
  titleContainerHeight: number;
  scoreContainerWidth: number;
}

/** Folds the card into one line while the list below it is scrolled. */
export function useCardAnimatedStyles({
  scrollOffset,
  titleContainerHeight,
  scoreContainerWidth,
}: CardMeasures) {
  const title = useAnimatedStyle(() => ({
    paddingRight: foldWithScroll(scrollOffset, TITLE_PADDING_RIGHT_INPUT, [
      0,
      scoreContainerWidth + TITLE_PADDING_RIGHT_ADJUST,
    ]),
    marginBottom: foldWithScroll(scrollOffset, HEIGHT_INPUT, TITLE_MARGIN_BOTTOM_OUTPUT),
  }));
  const percentage = useAnimatedStyle(() => ({
    opacity: foldWithScroll(scrollOffset, OPACITY_INPUT, OPACITY_OUTPUT),
    height: foldWithScroll(scrollOffset, HEIGHT_INPUT, PERCENTAGE_HEIGHT_OUTPUT),
  }));
  const points = useAnimatedStyle(() => ({
    marginTop: foldWithScroll(scrollOffset, SCORE_TOP_MARGIN_INPUT, [
      0,
      -(titleContainerHeight + SCORE_TOP_MARGIN_ADJUST),
    ]),
  }));
  const achievedPoints = useAnimatedStyle(() => ({
    fontSize: foldWithScroll(scrollOffset, SCORE_FONT_SIZE_INPUT, SCORE_FONT_SIZE_OUTPUT),
  }));
  const bottomContent = useAnimatedStyle(() => ({
    height: foldWithScroll(scrollOffset, HEIGHT_INPUT, BOTTOM_CONTENT_HEIGHT_OUTPUT),
    opacity: foldWithScroll(scrollOffset, OPACITY_INPUT, OPACITY_OUTPUT),
  }));
  return { title, percentage, points, achievedPoints, bottomContent };
}
