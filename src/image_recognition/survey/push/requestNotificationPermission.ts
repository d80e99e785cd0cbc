import { auditFirebase } from '@/image_recognition/survey/cloud/auditFirebase';
import { pushMessages } from '@/platform/cloud/pushMessages';
import { getPlatformConstants, isAndroid } from '@/platform/os';

const FIRST_API_LEVEL_THAT_ASKS = 33;

export async function requestNotificationPermission(): Promise<void> {
  if (isAndroid() && Number(getPlatformConstants().version) < FIRST_API_LEVEL_THAT_ASKS) {
    auditFirebase('[Android] version below 33, no notification permission required');
    return;
  }
  const isGranted =
    (await pushMessages.hasPermission()) || (await pushMessages.requestPermission());
  auditFirebase(
    `[${isAndroid() ? 'Android' : 'iOS'}] Notification permission granted: ${isGranted ? 'Yes' : 'No'}`,
  );
}
