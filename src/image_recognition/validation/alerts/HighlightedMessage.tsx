import { StyleSheet, Text } from 'react-native';
import { fontScale } from '@/image_recognition/components/screenScale';
import { Color } from '@/ui/theme/Color';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';

interface HighlightedMessageProps {
  firstPart: string;
  /** The highlighted part. */
  secondPart?: string;
  thirdPart?: string;
  small?: boolean;
}

/** A text with a highlighted part in the middle. The parts must contain the blanks between them. */
export function HighlightedMessage({
  firstPart,
  secondPart,
  thirdPart,
  small = false,
}: HighlightedMessageProps) {
  return (
    <Text style={[styles.text, small && styles.small]}>
      {firstPart}
      <Text style={styles.highlighted}>{secondPart}</Text>
      {thirdPart}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: {
    color: Color.BLACK_900,
    fontSize: fontScale(14),
    lineHeight: fontScale(19),
    fontFamily: ThemeFonts.OPEN_SANS_REGULAR,
  },
  small: { fontSize: fontScale(12), lineHeight: fontScale(18) },
  highlighted: { fontWeight: '700', fontFamily: ThemeFonts.OPEN_SANS_SEMIBOLD },
});
