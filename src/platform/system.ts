import { getBrowserPhone } from '@/platform/browserPhone';
import type { SystemSource } from '@/platform/SystemSource';

export const system: SystemSource = {
  get OS() {
    return getBrowserPhone().os;
  },
  get constants() {
    const { os, osVersion } = getBrowserPhone();
    return os === 'android' ? { Version: Number(osVersion) } : { systemName: 'iOS', osVersion };
  },
  get totalMemory() {
    return getBrowserPhone().memory;
  },
  get isEmulator() {
    return getBrowserPhone().isEmulator;
  },
};
