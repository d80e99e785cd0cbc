import type { WhatsNewKey } from '@/image_recognition/components/whatsNew/WhatsNewKey';

const MMKV_WHATS_NEW_PREFIX = 'WHATS_NEW_';

export const getWhatsNewStorageKey = (modalKey: WhatsNewKey): string =>
  MMKV_WHATS_NEW_PREFIX + modalKey;
