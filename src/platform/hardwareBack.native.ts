import { BackHandler } from 'react-native';
import type { HardwareBackButton } from '@/platform/HardwareBackButton';

export const hardwareBack: HardwareBackButton = {
  observe: (handler) => {
    const subscription = BackHandler.addEventListener('hardwareBackPress', handler);
    return () => subscription.remove();
  },
};
