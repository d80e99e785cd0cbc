import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { Styles } from '@/point_of_sale/storeHub/states/states.styles';
import { StoreHubAnalyticsEvent } from '@/point_of_sale/storeHub/StoreHubAnalyticsEvent';
import { useDisplayEvent } from '@/point_of_sale/storeHub/useDisplayEvent';
import { PrimaryButton } from '@/ui/components/buttons/ButtonVariants';
import { NoConnection as NoConnectionIcon } from '@/ui/icons/IconsIndex';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { Spacing } from '@/ui/theme/Spacing';
import { useStyles } from '@/ui/theme/useStyles';
import { useTheme } from '@/ui/theme/useTheme';

interface NoConnectionProps {
  hasQorlaFeatureEnabled?: boolean;
  onTryAgainPress: () => void;
}

export function NoConnection({ hasQorlaFeatureEnabled, onTryAgainPress }: NoConnectionProps) {
  const { t } = useTranslation();
  const { colors } = useTheme().theme;
  const styles = useStyles(Styles);
  useDisplayEvent(StoreHubAnalyticsEvent.DISPLAYED_NO_CONNECTION_VIEW, hasQorlaFeatureEnabled);
  return (
    <View style={[styles.column, styles.narrow]}>
      <NoConnectionIcon width={60} height={60} color={colors.corporateBlack300} />
      <Text style={styles.title}>{t(Resources.STORE_HUB_NO_CONNECTION_LABEL)}</Text>
      <Text style={styles.label}>{t(Resources.STORE_HUB_NO_CONNECTION_MESSAGE_FIRST_LINE)}</Text>
      <Text style={styles.label}>{t(Resources.STORE_HUB_NO_CONNECTION_MESSAGE_LAST_LINE)}</Text>
      <PrimaryButton
        testID="try-again-reconnect"
        fill="outline"
        size={Spacing.MASSIVE}
        padding={{ horizontal: Spacing.MEDIUM }}
        style={styles.button}
        Icon={<SvgIcon.Refresh width={20} height={20} />}
        onPress={onTryAgainPress}
      >
        {t(Resources.STORE_HUB_NO_CONNECTION_TRY_AGAIN)}
      </PrimaryButton>
    </View>
  );
}
