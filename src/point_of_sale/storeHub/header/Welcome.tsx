import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { formatDatetime } from '@/perfect_store/strategyDetails/score/formatDatetime';
import { ShareButton } from '@/point_of_sale/storeHub/header/ShareButton';
import { now } from '@/services/dates/now';
import { Gap } from '@/ui/components/Gap';
import { LastStoreUpdateHeader } from '@/ui/components/LastStoreUpdateHeader';
import { SvgIcon } from '@/ui/icons/SvgIcon';
import { ThemeFonts } from '@/ui/theme/ThemeFonts';
import { useTheme } from '@/ui/theme/useTheme';

interface WelcomeProps {
  userName: string;
  showImageDefaultUserProfile?: boolean;
  onSharePress: () => void;
}

export function Welcome({
  userName,
  showImageDefaultUserProfile = false,
  onSharePress,
}: WelcomeProps) {
  const { t } = useTranslation();
  const { colors } = useTheme().theme;
  return (
    <View style={styles.row}>
      {showImageDefaultUserProfile && (
        <>
          <SvgIcon.UserProfile color={colors.corporateBlack700} />
          <Gap medium />
        </>
      )}
      <LastStoreUpdateHeader
        title={t(Resources.STORE_HUB_HI_USER, { user_name: userName })}
        // The current time, not that of the data.
        date={formatDatetime(now())}
        titleNumberOfLines={1}
        titleStyle={[styles.title, { color: colors.corporateBlack900 }]}
        style={styles.greeting}
      />
      <ShareButton onSharePress={onSharePress} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  greeting: { flex: 1 },
  title: { fontFamily: ThemeFonts.OPEN_SANS_BOLD, fontSize: 18, lineHeight: 26 },
});
