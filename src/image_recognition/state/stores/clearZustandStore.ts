import { useBeaconManagerStore } from '@/image_recognition/state/stores/useBeaconManagerStore';
import { useCameraPreviewStore } from '@/image_recognition/state/stores/useCameraPreviewStore';
import { useCameraStore } from '@/image_recognition/state/stores/useCameraStore';
import { useCaptureSettingsStore } from '@/image_recognition/state/stores/useCaptureSettingsStore';
import { useDeviceStore } from '@/image_recognition/state/stores/useDeviceStore';
import { useForegroundSyncStore } from '@/image_recognition/state/stores/useForegroundSyncStore';
import { useModuleStore } from '@/image_recognition/state/stores/useModuleStore';
import { usePhotoValidationStore } from '@/image_recognition/state/stores/usePhotoValidationStore';
import { useSessionStore } from '@/image_recognition/state/stores/useSessionStore';
import { useSurveyStore } from '@/image_recognition/state/stores/useSurveyStore';
import { useSyncStore } from '@/image_recognition/state/stores/useSyncStore';

const stores = [
  useBeaconManagerStore,
  useCameraStore,
  useCameraPreviewStore,
  useCaptureSettingsStore,
  useDeviceStore,
  useSyncStore,
  useSurveyStore,
  usePhotoValidationStore,
  useModuleStore,
  useSessionStore,
  useForegroundSyncStore,
];

/** Resets every store of image recognition, in the order in which the log shows them. */
export const clearZustandStore = (): void => stores.forEach((store) => store.getState().reset());
