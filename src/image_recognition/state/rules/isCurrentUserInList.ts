import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { irParams } from '@/image_recognition/state/signals/sessionSignals';

/** Whether the host's list, ids separated by ";", names the current user. */
export function isCurrentUserInList(users: string | null | undefined): boolean {
  const userId = irParams.get()?.userId;
  if (!users || userId == null) return false;
  try {
    return users.split(';').some((id) => id.trim() === String(userId));
  } catch (error) {
    auditLog(LoggerModules.IR_UTILS).error(
      `Error parsing user list for camera permissions: ${error}`,
    );
    return false;
  }
}
