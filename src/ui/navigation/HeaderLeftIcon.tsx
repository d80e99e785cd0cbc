import { useTranslation } from 'react-i18next';
import type { Insets } from 'react-native';
import { Resources } from '@/i18n/Resources';
import { isIOS } from '@/platform/os';
import { getHeaderLeftStyle } from '@/ui/navigation/HeaderLeftIcon.styles';
import { Touchable } from '@/ui/components/Touchable';
import { ArrowBackIcon, ChevronLeft } from '@/ui/icons/IconsIndex';

interface HeaderLeftIconProps {
  onPress: () => void;
  /** How far the touch area reaches beyond the icon. */
  hitSlop?: number | Insets;
}

/** The back button of the navigators' headers. */
export function HeaderLeftIcon({ onPress, hitSlop = 20 }: HeaderLeftIconProps) {
  const { t } = useTranslation();
  return (
    <Touchable
      testID="header-left-icon"
      accessibilityLabel={t(Resources.BACK)}
      onPress={onPress}
      hitSlop={hitSlop}
      style={getHeaderLeftStyle()}
    >
      {isIOS() ? <ChevronLeft width={18} height={20} /> : <ArrowBackIcon />}
    </Touchable>
  );
}
