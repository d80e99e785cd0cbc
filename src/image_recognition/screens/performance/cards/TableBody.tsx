import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { tableStyles } from '@/image_recognition/screens/performance/cards/tableStyles';
import { useOpenPhoto } from '@/image_recognition/screens/performance/cards/useOpenPhoto';
import type { PhotoAlertExample } from '@/image_recognition/survey/cloud/dashboard/DashData';
import { parseLabelToResourceString } from '@/image_recognition/survey/cloud/dashboard/parseLabelToResourceString';
import { parseFirestoreDateToReadableDate } from '@/services/dates/parseFirestoreDateToReadableDate';
import { Touchable } from '@/ui/components/Touchable';
import { Color } from '@/ui/theme/Color';
import { BodyExtraSmallText } from '@/ui/typography/TypographyIndex';

export function TableBody({ data }: { data: PhotoAlertExample[] }) {
  const { t } = useTranslation();
  const openPhoto = useOpenPhoto();

  return data.map(({ key, example: { url, date, pos } }, position) => (
    <View key={position}>
      {position > 0 && <View style={tableStyles.rowDivider} />}
      <View style={tableStyles.row}>
        <View style={tableStyles.date}>
          <BodyExtraSmallText color={Color.BLACK_900}>{writeDate(date)}</BodyExtraSmallText>
        </View>
        <View style={tableStyles.pos}>
          <BodyExtraSmallText color={Color.BLACK_900}>{pos}</BodyExtraSmallText>
        </View>
        <View style={tableStyles.alert}>
          <BodyExtraSmallText color={Color.BLACK_900}>
            {parseLabelToResourceString(key)}
          </BodyExtraSmallText>
        </View>
        <Touchable
          accessibilityRole="link"
          hitSlop={12}
          style={tableStyles.photo}
          onPress={() => openPhoto(url)}
        >
          <BodyExtraSmallText color={Color.BLUE_500}>
            {t(Resources.RI_DASHBOARD_TABLE_OPEN_PHOTO)}
          </BodyExtraSmallText>
        </Touchable>
      </View>
    </View>
  ));
}

function writeDate(text: string): string {
  const { day, month, year } = parseFirestoreDateToReadableDate(text);
  return `${day}/${month}/${year}`;
}
