import { useEffect, useMemo } from 'react';
import { resolveDeviceAngleStatus } from '@/image_recognition/camera/device/angleRules';
import { useCameraDeviceSensor } from '@/image_recognition/camera/device/useCameraDeviceSensor';
import { saveCurrentAngleStatus } from '@/image_recognition/state/capture/cameraSetters';
import type { PhotoMode } from '@/image_recognition/state/enums/modules';
import type { AngleReading } from '@/image_recognition/state/records/CameraState';

/** How the phone's angle fits the protocol; undefined until the sensor has reported. */
export function useAngleDetection(photoMode: PhotoMode): AngleReading | undefined {
  const sensor = useCameraDeviceSensor();
  const reading = useMemo(() => resolveDeviceAngleStatus(sensor, photoMode), [sensor, photoMode]);
  useEffect(() => saveCurrentAngleStatus(reading ?? null), [reading]);
  return reading;
}
