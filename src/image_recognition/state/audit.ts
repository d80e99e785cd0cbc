import type { LoggerModule } from '@/image_recognition/state/LoggerModules';
import { Logger } from '@/services/host/hostModules';
import { runInDevMode } from '@/services/runInDevMode';

interface AuditRequest {
  modules: LoggerModule | LoggerModule[];
  message: string;
  isError?: boolean;
  isInfo?: boolean;
}

/** Writes one line of image recognition into the host's audit log. */
export function audit({ modules, message, isError, isInfo }: AuditRequest): void {
  const tags = [modules].flat().map((module) => `[${module}]`);
  const line = `${tags.join(' ')}${isInfo ? ' - [INFO]' : ''}${isError ? ' - [ERROR]' : ''} - ${message}`;
  runInDevMode(() => {
    // eslint-disable-next-line no-console
    console.log(line);
  });
  try {
    Logger.audit(line, 'IMAGE_RECOGNITION');
  } catch {
    // A host without its log must not stop a survey.
  }
}
