import { Logger } from '@/services/host/hostModules';
import { runInDevMode } from '@/services/runInDevMode';

export const IMAGE_RECOGNITION = 'IMAGE_RECOGNITION';

/** Never throws: a host whose log is missing or broken must not stop a survey. */
export function writeHostLog(operation: 'audit' | 'logErrorMessage', line: string): void {
  runInDevMode(() => {
    // eslint-disable-next-line no-console
    console.log(line);
  });
  try {
    Logger[operation](line, IMAGE_RECOGNITION);
  } catch {
    // There is no other log that could take the line.
  }
}
