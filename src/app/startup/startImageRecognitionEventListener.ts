import { StartSyncOrigin } from '@/image_recognition/state/enums/session';
import { throttledInitSurveysSync } from '@/image_recognition/survey/sync/throttledInitSurveysSync';
import { listen } from '@/services/host/hostEvents';
import { Logger } from '@/services/host/hostModules';
import { NativeEventType } from '@/services/host/NativeEventType';

let isListening = false;

/** The iOS host asks for the stored photos when the user refreshes its timeline. */
export function startImageRecognitionEventListener(): void {
  if (isListening) return;
  listen(NativeEventType.IMAGE_RECOGNITION_SYNC_PHOTOS, () => {
    Logger.audit('[RN] Survey sync started from ios timeline refresh', 'IOS_TIMELINE_REFRESH');
    throttledInitSurveysSync(StartSyncOrigin.IOS_TIMELINE_REFRESH);
  });
  isListening = true;
}
