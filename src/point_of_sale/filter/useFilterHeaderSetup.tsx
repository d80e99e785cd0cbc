import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { Resources } from '@/i18n/Resources';
import { HeaderRightTextButton } from '@/point_of_sale/filter/HeaderRightTextButton';

/** Puts "Clear" into the navigation's header, which only iPhones show. */
export function useFilterHeaderSetup(onClear: () => void): void {
  const { t } = useTranslation();
  const navigation = useNavigation();

  useEffect(() => {
    const title = t(Resources.POS_LIST_FILTER_CLEAR);
    navigation.setOptions({
      headerRight: () => <HeaderRightTextButton title={title} onPress={onClear} />,
    });
  }, [navigation, onClear, t]);
}
