import { useTranslation } from 'react-i18next';
import Animated from 'react-native-reanimated';
import { Resources } from '@/i18n/Resources';
import { PhotoValidationScreenTestIds } from '@/image_recognition/components/testIds';
import { useRefreshModules } from '@/image_recognition/validation/pipeline/useRefreshModules';
import { useSpin } from '@/image_recognition/validation/screen/header/useSpin';
import { Touchable } from '@/ui/components/Touchable';
import { Sync } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';

export function RefreshButton() {
  const { t } = useTranslation();
  const { onRefresh } = useRefreshModules();
  const { style, spinDuring } = useSpin();
  return (
    <Touchable
      testID={PhotoValidationScreenTestIds.refreshButton}
      accessibilityRole="button"
      accessibilityLabel={t(Resources.RI_BUTTON_MODULE_OPTION_REFRESH)}
      hitSlop={20}
      onPress={() => spinDuring(onRefresh)}
    >
      <Animated.View style={style}>
        <Sync width={20} height={20} color={Color.GRAY_900} />
      </Animated.View>
    </Touchable>
  );
}
