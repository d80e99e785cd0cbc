import { View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { Color } from '@/ui/theme/Color';
import { OverlineText } from '@/ui/typography/TypographyIndex';

export function AnotherDayCheckInRow() {
  const { t } = useTranslation();
  return (
    <View testID="another-day-checkin-row">
      <OverlineText align="center" color={Color.GRAY_600}>
        {t(Resources.CHECKIN_AT_PDV_NOT_POSSIBLE)}
      </OverlineText>
    </View>
  );
}
