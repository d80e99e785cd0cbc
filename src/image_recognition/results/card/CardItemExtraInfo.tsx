import { View } from 'react-native';
import { CardItemFigure } from '@/image_recognition/results/card/CardItemFigure';

interface CardItemExtraInfoProps {
  text: string;
  value: string;
}

/**
 * A figure that the list adds to a product's card. This one keeps its width, the others may wrap.
 */
export function CardItemExtraInfo({ text, value }: CardItemExtraInfoProps) {
  return (
    <View>
      <CardItemFigure value={value} label={text} />
    </View>
  );
}
