import { View } from 'react-native';
import {
  BaseCardButton,
  type CardAction,
} from '@/image_recognition/validation/card/footer/BaseCardButton';
import { BaseCardContent } from '@/image_recognition/validation/card/footer/BaseCardContent';
import type { CardType } from '@/image_recognition/validation/card/footer/CardType';

interface BaseCardFooterProps {
  moduleId: string;
  cardType: CardType;
  contentText?: string;
  actionButton?: CardAction;
}

export function BaseCardFooter({
  moduleId,
  cardType,
  contentText,
  actionButton,
}: BaseCardFooterProps) {
  return (
    <View>
      <BaseCardContent cardType={cardType} contentText={contentText} />
      {actionButton && <BaseCardButton {...actionButton} moduleId={moduleId} cardType={cardType} />}
    </View>
  );
}
