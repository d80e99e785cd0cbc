import { View } from 'react-native';
import { CardItemFigure } from '@/image_recognition/results/card/CardItemFigure';

interface CardItemExtraInfoProps {
  text: string;
  value: string;
}

/** What the list itself has to say about a product. It keeps its width: the other figures can break. */
export function CardItemExtraInfo({ text, value }: CardItemExtraInfoProps) {
  return (
    <View>
      <CardItemFigure value={value} label={text} />
    </View>
  );
}
