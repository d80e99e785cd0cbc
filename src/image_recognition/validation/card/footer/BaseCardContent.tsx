import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { fontScale } from '@/image_recognition/components/screenScale';
import { BaseCardIcon } from '@/image_recognition/validation/card/footer/BaseCardIcon';
import {
  baseCardColors,
  baseCardTexts,
  type CardType,
} from '@/image_recognition/validation/card/footer/CardType';
import { useLayoutStyles } from '@/image_recognition/validation/layout/useLayoutStyles';
import { Row } from '@/ui/components/Row';
import { Spacing } from '@/ui/theme/Spacing';
import { BodyInvertText } from '@/ui/typography/TypographyIndex';

interface BaseCardContentProps {
  cardType: CardType;
  /** The reasons why a module was rejected. */
  contentText?: string;
}

export function BaseCardContent({ cardType, contentText }: BaseCardContentProps) {
  const { t } = useTranslation();
  const { card, cardFooter } = useLayoutStyles().carouselStyles;
  const { color, background } = baseCardColors[cardType];
  const reasons = cardType === 'REJECTED' && contentText;

  return (
    <Row
      align="center"
      // A minimum height, because a long text takes several lines.
      style={{
        width: 0.85 * card.width,
        minHeight: cardFooter.height,
        backgroundColor: background,
      }}
    >
      <View style={styles.icon}>
        <BaseCardIcon cardType={cardType} color={color} />
      </View>
      <BodyInvertText color={color} size={fontScale(11)} style={styles.text}>
        {reasons || t(baseCardTexts[cardType])}
      </BodyInvertText>
    </Row>
  );
}

const styles = StyleSheet.create({
  icon: { marginHorizontal: 10 },
  text: { flexShrink: 1, marginRight: Spacing.SMALL },
});
