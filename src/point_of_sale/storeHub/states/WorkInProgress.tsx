import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/point_of_sale/storeHub/states/states.styles';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { useStyles } from '@/ui/theme/useStyles';
import { useTheme } from '@/ui/theme/useTheme';

export function WorkInProgress() {
  const { t } = useTranslation();
  const { colors } = useTheme().theme;
  const styles = useStyles(Styles);
  return (
    <View testID="work-in-progress" style={[styles.column, styles.tall]}>
      <SvgIcon.Handyman width={50} height={52.5} color={colors.carefulBlue500} />
      <Text style={styles.title}>{t(Resources.STORE_HUB_WIP_HEADER_TEXT)}</Text>
      <Text style={[styles.label, styles.narrow]}>{t(Resources.STORE_HUB_WIP_BODY_TEXT)}</Text>
    </View>
  );
}
