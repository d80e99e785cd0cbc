import { useMemo } from 'react';
import { getCameraFormatWithFilter } from '@/image_recognition/camera/device/photoResolution';
import { useCameraStore } from '@/image_recognition/state/stores/useCameraStore';

/** The second-generation camera's device and the size of its photos. */
export function useCameraDevice() {
  const active = useCameraStore.use.activeCameraDevice();
  const device = active ?? undefined;
  const format = useMemo(() => getCameraFormatWithFilter(device), [device]);
  return { device, format, isLoading: active === undefined };
}
