import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/point_of_sale/storeHub/mainStores/mainStores.styles';
import { PrimaryButton } from '@/ui/components/buttons/ButtonVariants';
import { AddIcon } from '@/ui/icons/IconsIndex';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { useStyles } from '@/ui/theme/useStyles';

export function EmptyFavorites({ onAddPOSPress }: { onAddPOSPress: () => void }) {
  const { t } = useTranslation();
  const styles = useStyles(Styles);
  return (
    <View style={styles.empty}>
      <SvgIcon.EmptyBox width={50} height={52.5} color={styles.emptyIcon.color} />
      <Text style={styles.emptyTitle}>{t(Resources.STORE_HUB_FAVORITES_NO_DATA_TITLE)}</Text>
      <Text style={styles.emptyText}>{t(Resources.STORE_HUB_FAVORITES_NO_DATA_LABEL)}</Text>
      <PrimaryButton
        testID="add-favorite-pos-button"
        fill="outline"
        size={48}
        style={styles.emptyButton}
        Icon={<AddIcon />}
        onPress={onAddPOSPress}
      >
        {t(Resources.STORE_HUB_FAVORITES_NO_DATA_BUTTON_LABEL)}
      </PrimaryButton>
    </View>
  );
}
