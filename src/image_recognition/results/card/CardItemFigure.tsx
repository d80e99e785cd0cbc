import { StyleSheet, View } from 'react-native';
import { Color } from '@/ui/theme/Color';
import { BodyText, SubtitleSmallText } from '@/ui/typography/TypographyIndex';

interface CardItemFigureProps {
  value: string;
  label: string;
}

/** A number with its label, in the last row of a product's card. */
export function CardItemFigure({ value, label }: CardItemFigureProps) {
  return (
    <View style={styles.figure}>
      <SubtitleSmallText color={Color.BLUE_700}>{value}</SubtitleSmallText>
      <BodyText color={Color.BLACK_600}>{label}</BodyText>
    </View>
  );
}

const styles = StyleSheet.create({
  // Long labels take several lines, so that the next figure stays on the card.
  figure: { flexShrink: 1 },
});
