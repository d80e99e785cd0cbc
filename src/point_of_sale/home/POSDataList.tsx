import { View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/point_of_sale/home/POSDataList.styles';
import { usePOSData } from '@/point_of_sale/home/state/usePOSData';
import { useStyles } from '@/ui/theme/useStyles';
import { RobotoBodyInvertText, RobotoBodyText } from '@/ui/typography/TypographyIndex';

/** The shop's registration data. Empty fields get no row. */
export function POSDataList({ posId }: { posId: number }) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  const data = usePOSData(posId);

  const rows = [
    { label: t(Resources.LABEL_PHONE), value: data.phone },
    { label: t(Resources.COMPANY_NAME), value: data.companyName },
    { label: t(Resources.COMERCIAL_NAME), value: data.comercialName },
    { label: t(Resources.COMPANY_REGISTRATION_NUMBER), value: data.cnpj },
    { label: t(Resources.POS_LIST_FILTER_POS_REGIONAL), value: data.regional },
    { label: t(Resources.POS_LIST_FILTER_POS_BANNER), value: data.banner },
    { label: t(Resources.POS_LIST_FILTER_POS_CHAIN), value: data.chain },
    { label: t(Resources.REVENUE), value: data.revenue },
    { label: t(Resources.POS_LIST_FILTER_POS_CHANNEL), value: data.posChannel },
    { label: t(Resources.POS_LIST_FILTER_POS_PROFILE), value: data.posProfile },
    { label: t(Resources.POS_LIST_FILTER_POS_TYPE), value: data.posType },
    ...(data.customFields ?? []).map(({ key, value }) => ({ label: key, value })),
  ].filter(({ value }) => value);

  return (
    <View style={styles.list}>
      {rows.map(({ label, value }, position) => (
        // Keyed by position, since two custom fields may have the same name.
        <View key={position} style={styles.row}>
          <RobotoBodyText color={styles.label.color}>{label}</RobotoBodyText>
          <RobotoBodyInvertText color={styles.value.color}>{value}</RobotoBodyInvertText>
        </View>
      ))}
    </View>
  );
}
