import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import type { StyleProp, ViewStyle } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { MixPanelEvents } from '@/image_recognition/state/analytics/MixPanelEvents';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { trackEvent } from '@/services/trackEvent';
import { Touchable } from '@/ui/components/Touchable';
import { HelpOutlineIcon } from '@/ui/icons/IconsIndex';
import { useTheme } from '@/ui/theme/useTheme';

interface FaqIconHeaderProps {
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/** The header's button that opens the frequently asked questions. */
export function FaqIconHeader({ testID = 'ir-header-right', style }: FaqIconHeaderProps) {
  const { t } = useTranslation();
  const { theme } = useTheme();
  const navigation = useNavigation();

  const openFaq = () => {
    trackEvent(MixPanelEvents.FAQ_CLICK, {});
    navigation.navigate(NavigationRoutes.IMAGE_RECOGNITION_FAQ);
  };
  return (
    <Touchable
      testID={testID}
      accessibilityRole="button"
      accessibilityLabel={t(Resources.RI_HEADER_GO_BACK_FAQ)}
      hitSlop={10}
      style={style}
      onPress={openFaq}
    >
      <HelpOutlineIcon width={24} height={24} color={theme.colors.inputIcon} />
    </Touchable>
  );
}
