import { Platform } from 'react-native';
import type { SystemSource } from '@/platform/SystemSource';

export const system: SystemSource = Platform as SystemSource;
