import { getWindowDimensions } from '@/image_recognition/camera/controls/getWindowDimensions';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import type { CameraRef } from '@/image_recognition/state/records/CameraState';
import { getErrorMessage } from '@/services/getErrorMessage';

/**
 * Focuses a newly started camera on the middle of its picture. A failure doesn't matter, because
 * the next tap focuses again.
 */
export async function focusCenter(cameraRef: CameraRef): Promise<void> {
  const { width } = getWindowDimensions();
  try {
    // The picture is as wide as the window, and its sides are 3:4.
    await cameraRef.current?.focus({ x: width / 2, y: (width * 2) / 3 });
  } catch (error) {
    auditLog(LoggerModules.IR_CAMERA)(`Failed to set focus to center: ${getErrorMessage(error)}`);
  }
}
