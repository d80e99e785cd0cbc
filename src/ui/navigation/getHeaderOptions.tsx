import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { isIOS } from '@/platform/os';
import { HeaderLeftIcon } from '@/ui/navigation/HeaderLeftIcon';

/** Only iOS needs a header: on Android, the host shows a title and the phone has a back button. */
export const getHeaderOptions = (
  title: string,
  onBack: () => void,
): NativeStackNavigationOptions => ({
  headerShown: isIOS(),
  title,
  headerTitleAlign: 'center',
  headerLeft: () => <HeaderLeftIcon onPress={onBack} />,
});
