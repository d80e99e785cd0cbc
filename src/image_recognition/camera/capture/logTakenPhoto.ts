import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import type { CapturedPhoto } from '@/image_recognition/state/records/CapturedModule';

const log = auditLog([LoggerModules.IR_CAMERA, LoggerModules.IR_CAMERA_TAKE_PHOTO]);

export function logTakenPhoto(
  { uri, width, height, landscape }: CapturedPhoto,
  facts: object,
): void {
  const record = {
    path: uri,
    photoResolution: width && height ? `${width}x${height}` : undefined,
    orientation: landscape ?? 'portrait',
    ...facts,
  };
  log(`Photo taken: ${stringifyForLog(record)}`);
}
