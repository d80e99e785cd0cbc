import { StyleSheet } from 'react-native';
import { widthPercentageToDP } from '@/image_recognition/components/screenScale';
import { Spacing } from '@/ui/theme/Spacing';

const WIDTH = widthPercentageToDP('90%');

/** What the cards of the camera's questions have in common. */
export const modalStyles = StyleSheet.create({
  wide: { width: WIDTH, padding: Spacing.MEDIUM },
  card: {
    width: WIDTH,
    maxWidth: Math.min(widthPercentageToDP('80%'), 500),
    padding: Spacing.MEDIUM,
  },
  body: { marginVertical: Spacing.LARGE },
  centered: { alignItems: 'center' },
});
