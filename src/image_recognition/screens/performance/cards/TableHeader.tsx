import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { tableStyles } from '@/image_recognition/screens/performance/cards/tableStyles';
import { Color } from '@/ui/theme/Color';
import { BodyText } from '@/ui/typography/TypographyIndex';

const COLUMNS = [
  { title: Resources.RI_DASHBOARD_TABLE_DATE, style: tableStyles.date },
  { title: Resources.RI_DASHBOARD_TABLE_POS, style: tableStyles.pos },
  { title: Resources.RI_DASHBOARD_TABLE_ALERT, style: tableStyles.alert },
  { title: Resources.RI_DASHBOARD_TABLE_PHOTO, style: tableStyles.photo },
];

export function TableHeader() {
  const { t } = useTranslation();
  return (
    <>
      <View style={tableStyles.row}>
        {COLUMNS.map(({ title, style }) => (
          <View key={title} style={style}>
            <BodyText color={Color.BLACK_500}>{t(title)}</BodyText>
          </View>
        ))}
      </View>
      <View style={tableStyles.headerDivider} />
    </>
  );
}
