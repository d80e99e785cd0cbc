import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Color } from '@/ui/theme/Color';
import { Spacing } from '@/ui/theme/Spacing';
import { BodyText } from '@/ui/typography/TypographyIndex';

export function NotNeededPrice() {
  const { t } = useTranslation();
  return (
    <View style={{ marginBottom: Spacing.LARGE + Spacing.SMALL }}>
      <BodyText color={Color.BLACK_400}>{t(Resources.RI_PRODUCT_PRICE)}</BodyText>
      <BodyText color={Color.BLACK_300}>{t(Resources.RI_NO_NEED_TO_REPORT_ITEM_PRICE)}.</BodyText>
    </View>
  );
}
