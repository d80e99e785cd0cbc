import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { HeaderRight } from '@/image_recognition/validation/screen/header/HeaderRight';
import { HeaderLeftIcon } from '@/ui/navigation/HeaderLeftIcon';
import { useTheme } from '@/ui/theme/useTheme';

/** Fills the screen's title bar. */
export function usePhotoValidationHeader(onBack: () => void): void {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { background, textColor } = useTheme().theme.colors;

  useLayoutEffect(() => {
    navigation.setOptions({
      headerShown: true,
      title: t(Resources.RI_PHOTO_VALIDATION_HEADER),
      headerTintColor: textColor,
      headerStyle: { backgroundColor: background },
      headerShadowVisible: false,
      headerLeft: () => <HeaderLeftIcon onPress={onBack} />,
      headerRight: () => <HeaderRight />,
    });
  }, [background, navigation, onBack, t, textColor]);
}
