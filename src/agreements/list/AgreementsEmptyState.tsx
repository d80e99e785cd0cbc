import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { EmptyStateIcon } from '@/ui/icons/IconsIndex';
import { Spacing } from '@/ui/theme/Spacing';
import { useTheme } from '@/ui/theme/useTheme';
import { BodyText, SubtitleSmallText } from '@/ui/typography/TypographyIndex';

export function AgreementsEmptyState() {
  const { t } = useTranslation();
  const { colors } = useTheme().theme;
  return (
    <View style={styles.container}>
      <EmptyStateIcon />
      <SubtitleSmallText align="center" color={colors.textColor}>
        {t(Resources.COMMERCIAL_AGREEMENTS_EMPTY_DATA_TITLE)}
      </SubtitleSmallText>
      <BodyText align="center" color={colors.corporateBlack600}>
        {t(Resources.COMMERCIAL_AGREEMENTS_EMPTY_DATA_DESCRIPTION)}
      </BodyText>
    </View>
  );
}

const styles = StyleSheet.create({
  container: { alignItems: 'center', gap: Spacing.SMALL, paddingVertical: Spacing.HUGE },
});
