import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { isIOS } from '@/platform/os';
import { HeaderLeftIcon } from '@/ui/navigation/HeaderLeftIcon';

/** Android's host shows the title in its own bar and has a back button; an iPhone has neither. */
export const getHeaderOptions = (
  title: string,
  onBack: () => void,
): NativeStackNavigationOptions => ({
  headerShown: isIOS(),
  title,
  headerTitleAlign: 'center',
  headerLeft: () => <HeaderLeftIcon onPress={onBack} />,
});
