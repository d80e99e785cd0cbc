import { audit } from '@/image_recognition/state/audit/audit';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { irParams } from '@/image_recognition/state/signals/sessionSignals';

/** Whether the host's list, ids separated by ";", names the current user. */
export function isCurrentUserInList(users: string | null | undefined): boolean {
  const userId = irParams.get()?.userId;
  if (!users || userId == null) return false;
  try {
    return users.split(';').some((id) => id.trim() === String(userId));
  } catch (error) {
    audit({
      modules: LoggerModules.IR_UTILS,
      message: `Error parsing user list for camera permissions: ${error}`,
      isError: true,
    });
    return false;
  }
}
