import { StyleSheet } from 'react-native';
import { widthPercentageToDP } from '@/image_recognition/components/screenScale';
import { Spacing } from '@/ui/theme/Spacing';

const WIDTH = widthPercentageToDP('90%');

/** In landscape the cards are rotated, so their height must fit the screen's width. */
const SCREEN_WIDTH = widthPercentageToDP('100%');
const isNarrow = SCREEN_WIDTH < 360;
export const GUIDE_SIZE = { width: 86, height: Math.min(135, SCREEN_WIDTH - 240) };

/** The styles that the cards with the camera's questions share. */
export const modalStyles = StyleSheet.create({
  wide: { width: WIDTH, padding: Spacing.MEDIUM },
  card: {
    width: WIDTH,
    maxWidth: Math.min(widthPercentageToDP('80%'), 500),
    padding: Spacing.MEDIUM,
  },
  body: { marginVertical: isNarrow ? Spacing.SMALL : Spacing.LARGE },
  centered: { alignItems: 'center' },
});
