import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { leaveToHost } from '@/services/navigation/leaveToHost';
import { Touchable } from '@/ui/components/Touchable';
import { Close } from '@/ui/icons/IconsIndex';
import { useTheme } from '@/ui/theme/useTheme';

/** Leads back to the host app. */
export function HomeHeaderCloseButton() {
  const { t } = useTranslation();
  const { theme } = useTheme();

  return (
    <Touchable
      testID="home-header-close-button"
      accessibilityRole="button"
      accessibilityLabel={t(Resources.EXIT)}
      hitSlop={10}
      onPress={leaveToHost}
    >
      <Close width={24} height={24} color={theme.colors.textColor} />
    </Touchable>
  );
}
