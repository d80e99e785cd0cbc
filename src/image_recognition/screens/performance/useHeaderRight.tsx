import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { getHeaderRightStyle } from '@/image_recognition/components/getHeaderRightStyle';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { Touchable } from '@/ui/components/Touchable';
import { QuestionCircleIcon } from '@/ui/icons/IconsIndex';
import { Color } from '@/ui/theme/Color';

/** Adds a button to the header that opens the help. */
export function useHeaderRight(): void {
  const { t } = useTranslation();
  const navigation = useNavigation();

  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () => (
        <Touchable
          testID="my-performance-header-help-button"
          accessibilityRole="button"
          accessibilityLabel={t(Resources.RI_MY_PERFORMANCE_HELP_SCREEN_TITLE)}
          hitSlop={10}
          style={getHeaderRightStyle()}
          onPress={() =>
            navigation.navigate(NavigationRoutes.IMAGE_RECOGNITION_MY_PERFORMANCE_HELP)
          }
        >
          <QuestionCircleIcon width={24} height={24} color={Color.BLACK_600} />
        </Touchable>
      ),
    });
  }, [navigation, t]);
}
