import { useCallback } from 'react';
import { processPhoto } from '@/image_recognition/camera/capture/processPhoto';
import { useCaptureCamera } from '@/image_recognition/camera/capture/useCaptureCamera';
import { useHandOverModule } from '@/image_recognition/camera/capture/useHandOverModule';
import { useDeviceOrientation } from '@/image_recognition/camera/device/useDeviceOrientation';
import { useCameraProtocol } from '@/image_recognition/camera/protocols/useCameraProtocol';
import { InstanaCustomEvents } from '@/image_recognition/state/analytics/InstanaCustomEvents';
import { reportIREvent } from '@/image_recognition/state/analytics/reportIREvent';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { PhotoQualityBalance } from '@/image_recognition/state/enums/camera';
import { measureTime } from '@/image_recognition/state/foreground/measureTime';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { isHighResolutionModeEnabled } from '@/image_recognition/state/rules/cameraRules';
import { currentZoomMode } from '@/image_recognition/state/signals/cameraSignals';
import { useCaptureSettingsStore } from '@/image_recognition/state/stores/useCaptureSettingsStore';
import { useSignal } from '@/services/useSignal';

const log = auditLog(LoggerModules.IR_CAMERA);

/** The lens in use. */
const useCameraZoomFactor = () => useSignal(currentZoomMode);

/** Takes a photo and hands its module over to the preview. */
export function useCapturePhoto() {
  const { takePhoto } = useCaptureCamera();
  const { orientation } = useDeviceOrientation();
  const { protocol } = useCameraProtocol();
  const { zoomFactor } = useCameraZoomFactor();
  const handOver = useHandOverModule();

  const capturePhoto = useCallback(async (): Promise<CapturedModule | undefined> => {
    try {
      const startTime = Date.now();
      const { result: photo, durationMs: captureTimeMs } = await measureTime(takePhoto);
      if (!photo) {
        log.error('Failed to capture photo: No photo file returned');
        return undefined;
      }

      const isHighResolution = String(isHighResolutionModeEnabled());
      const balance = getPhotoQualityBalance();
      reportIREvent({
        eventName: InstanaCustomEvents.RI_TAKE_PHOTO,
        startTime,
        duration: captureTimeMs,
        meta: {
          RI_IsHighResolutionEnabled: isHighResolution,
          RI_ImageWidth: String(photo.width),
          RI_ImageHeight: String(photo.height),
          RI_PhotoQualityBalance: balance,
        },
      });
      const module = await processPhoto({
        photo,
        capturedOrientation: orientation,
        protocol,
        captureTimeMs,
        zoomFactor,
      });
      reportIREvent({
        eventName: InstanaCustomEvents.RI_FULL_PHOTO_CAPTURE,
        startTime,
        duration: module.metadata?.captureMetrics?.totalTimeMs ?? captureTimeMs,
        meta: { isHighResolutionEnabled: isHighResolution, photoQualityBalance: balance },
      });

      return (await handOver(module)) ? module : undefined;
    } catch (error) {
      log.error(`Error on capturing photo: ${error}`);
      return undefined;
    }
  }, [handOver, orientation, protocol, takePhoto, zoomFactor]);

  return { capturePhoto };
}

const getPhotoQualityBalance = (): PhotoQualityBalance =>
  isHighResolutionModeEnabled()
    ? useCaptureSettingsStore.getState().captureSettings.photoQualityBalance
    : PhotoQualityBalance.BALANCED;
