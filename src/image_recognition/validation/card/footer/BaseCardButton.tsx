import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { fontScale } from '@/image_recognition/components/screenScale';
import { PhotoValidationScreenTestIds } from '@/image_recognition/components/testIds';
import type { CardType } from '@/image_recognition/validation/card/footer/CardType';
import { useLayoutStyles } from '@/image_recognition/validation/layout/useLayoutStyles';
import { Gap } from '@/ui/components/Gap';
import { Touchable } from '@/ui/components/Touchable';
import { Color } from '@/ui/theme/Color';
import { BodyInvertText } from '@/ui/typography/TypographyIndex';

export interface CardAction {
  icon: ReactNode;
  text: string;
  onPress: () => void;
}

interface BaseCardButtonProps extends CardAction {
  moduleId: string;
  cardType: CardType;
}

/** The button below a card's state, such as the one to replace a rejected photo. */
export function BaseCardButton({ moduleId, cardType, icon, text, onPress }: BaseCardButtonProps) {
  const { width } = useLayoutStyles().carouselStyles.card;
  return (
    <Touchable
      testID={PhotoValidationScreenTestIds.photoCardBaseCardButton(moduleId, cardType)}
      accessibilityRole="button"
      hitSlop={{ top: 16, bottom: 8 }}
      style={[styles.bar, { width: 0.85 * width, minHeight: 0.1 * width }]}
      onPress={onPress}
    >
      {icon}
      <Gap small />
      <BodyInvertText color={Color.WHITE} size={fontScale(11)}>
        {text}
      </BodyInvertText>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Color.BLUE_500,
  },
});
