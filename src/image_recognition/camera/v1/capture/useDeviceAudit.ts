import { useEffect, useRef } from 'react';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import type { ZoomFactor } from '@/image_recognition/state/enums/camera';
import type { CameraDevice } from '@/platform/camera/CameraSource';
import type { Size } from '@/platform/pictures/ImageTransform';

/** Logs the camera, its lens and the size of its photos whenever one of them changes. */
export function useDeviceAudit(
  device: CameraDevice | undefined,
  format: Size | undefined,
  zoomFactor: ZoomFactor,
): void {
  const lastDescription = useRef('');
  useEffect(() => {
    if (!device || !format) return;
    const { physicalDevices, isMultiCam, minZoom, neutralZoom, maxZoom } = device;
    const description = stringifyForLog({
      physicalDevices,
      isMultiCam,
      photoResolution: `${format.width}x${format.height}`,
      zoom: { minZoom, neutralZoom, maxZoom, zoomFactor },
    });
    if (description === lastDescription.current) return;
    lastDescription.current = description;
    auditLog(LoggerModules.IR_CAMERA)(`Initialized camera device: ${description}`);
  }, [device, format, zoomFactor]);
}
