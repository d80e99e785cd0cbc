import { MixPanelEvents } from '@/image_recognition/state/analytics/MixPanelEvents';
import { trackIREvent } from '@/image_recognition/state/analytics/trackIREvent';
import { keyValueStorage } from '@/image_recognition/state/storage/keyValueStorage';
import { MMKVKeys } from '@/image_recognition/state/storage/MMKVKeys';

const { ULTRA_WIDE_CHECKED_KEY, ULTRA_WIDE_CHECKED_OLD_KEY } = MMKVKeys;

/** Reports once for each installation whether the ultra-wide lens can be used. */
export async function trackAndPersistUltraWideCheck(available: boolean): Promise<void> {
  const isChecked = keyValueStorage.getBoolean(ULTRA_WIDE_CHECKED_KEY);
  const wasChecked = keyValueStorage.getBoolean(ULTRA_WIDE_CHECKED_OLD_KEY);
  if (wasChecked && !isChecked) {
    keyValueStorage.set(ULTRA_WIDE_CHECKED_KEY, true);
    keyValueStorage.remove(ULTRA_WIDE_CHECKED_OLD_KEY);
  }
  if (isChecked ?? wasChecked) return;
  trackIREvent({
    eventName: MixPanelEvents.CAMERA_ULTRAWIDE_AVAILABLE,
    properties: { available },
  });
  keyValueStorage.set(ULTRA_WIDE_CHECKED_KEY, true);
}
