import { StyleSheet, View } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { BodyText, SubtitleSmallText } from '@/ui/typography/TypographyIndex';

interface CardItemFigureProps {
  value: string;
  label: string;
}

/** One of the numbers in a card's last row. */
export function CardItemFigure({ value, label }: CardItemFigureProps) {
  return (
    <View style={styles.figure}>
      <SubtitleSmallText color={Color.BLUE_700}>{value}</SubtitleSmallText>
      <BodyText color={Color.BLACK_600}>{label}</BodyText>
    </View>
  );
}

const styles = StyleSheet.create({
  // Long labels break their line instead of pushing the next figure off the card.
  figure: { flexShrink: 1 },
});
