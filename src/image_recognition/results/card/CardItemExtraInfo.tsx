import { CardItemFigure } from '@/image_recognition/results/card/CardItemFigure';

interface CardItemExtraInfoProps {
  text: string;
  value: string;
}

/** What the list itself has to say about a product. */
export function CardItemExtraInfo({ text, value }: CardItemExtraInfoProps) {
  return <CardItemFigure value={value} label={text} />;
}
