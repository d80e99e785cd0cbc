import { LoggerModules, type LoggerModule } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { writeHostLog } from '@/image_recognition/state/audit/writeHostLog';
import { getTracePrefix } from '@/image_recognition/state/audit/getTracePrefix';

/**
 * An older form of `audit`: errors go to the host's error log, and the lines look a little
 * different.
 */
export function logAudit(module: LoggerModule, message: string, isError = false): void {
  const line = `${getTracePrefix()}[${module}]${isError ? ' - [ERROR] - ' : ' '}${message}`;
  writeHostLog(isError ? 'logErrorMessage' : 'audit', line);
}

export const auditSurveySyncErrorMessage = (message: string): void =>
  logAudit(LoggerModules.IR_MODULE_SYNC, message, true);

export const auditRemovePhotosError = (path: string, error: unknown): void =>
  logAudit(LoggerModules.IR_MODULE_REMOVE_ALL_PHOTOS, `path: ${path} - error: ${error}`, true);

export const auditImageRecognitionBridge = (payload: unknown): void =>
  logAudit(LoggerModules.IR_BRIDGE, stringifyForLog(payload));
