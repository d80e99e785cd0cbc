import { isDevice, totalMemory } from 'expo-device';
import { Platform } from 'react-native';
import type { SystemSource } from '@/platform/SystemSource';

export const system: SystemSource = {
  OS: Platform.OS,
  constants: Platform.constants as SystemSource['constants'],
  totalMemory,
  isEmulator: !isDevice,
};
