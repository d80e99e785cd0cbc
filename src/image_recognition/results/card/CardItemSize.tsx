import { CardItemFigure } from '@/image_recognition/results/card/CardItemFigure';

interface CardItemSizeProps {
  visible: boolean;
  value: string;
  label: string;
}

export function CardItemSize({ visible, value, label }: CardItemSizeProps) {
  return visible ? <CardItemFigure value={value} label={label} /> : null;
}
