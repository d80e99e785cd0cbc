import type { IRParams } from '@/image_recognition/state/records/IRParams';
import { auditStore } from '@/image_recognition/state/stores/auditStore';
import { useCaptureSettingsStore } from '@/image_recognition/state/stores/useCaptureSettingsStore';
import { useSessionStore } from '@/image_recognition/state/stores/useSessionStore';

export function initializeFeatureStores(params: IRParams): void {
  const log = (message: string) => auditStore('FeatureStores', message);
  log('Initializing feature stores');
  const captureSettings = params.configsParsed?.captureSettings;
  if (captureSettings) useCaptureSettingsStore.getState().setCaptureSettings(captureSettings);
  useSessionStore.getState().setIrParams(params);
  log('Feature stores have been initialized');
}
