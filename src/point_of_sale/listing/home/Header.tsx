import { useTranslation } from 'react-i18next';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { withColon } from '@/i18n/withColon';
import { formatDatetime } from '@/point_of_sale/listing/home/formatDatetime';
import { SyncButton } from '@/ui/components/buttons/SyncButton';
import { Row } from '@/ui/components/Row';
import { Spacing } from '@/ui/theme/Spacing';
import { size } from '@/ui/theme/StylesFactory';
import { useTheme } from '@/ui/theme/useTheme';
import { BodyText } from '@/ui/typography/TypographyIndex';

interface HeaderProps {
  loading: boolean;
  /** The time of the last sync. */
  date?: Date;
  onSync: () => void;
}

const activityIndicatorSize = Spacing.LARGE;

export function Header({ loading, date, onSync }: HeaderProps) {
  const { t } = useTranslation();
  const { colors } = useTheme().theme;
  const lastSync = date ? formatDatetime(date) : t(Resources.LAST_UPDATE_UNREALIZED);

  return (
    <Row align="center" justify="space-between" style={styles.row}>
      <BodyText color={colors.textColor} style={styles.text}>
        {`${withColon(t(Resources.LAST_UPDATE))} ${lastSync}`}
      </BodyText>
      {loading ? (
        <View style={styles.spinner}>
          <ActivityIndicator
            testID="activity-indicator"
            size={activityIndicatorSize}
            color={colors.syncButtonColor}
          />
        </View>
      ) : (
        <SyncButton onSync={onSync} />
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  row: { paddingVertical: Spacing.SMALL },
  text: { flexShrink: 1 },
  spinner: { ...size(32, 32), alignItems: 'center', justifyContent: 'center' },
});
