import { reportUncaughtError } from '@/app/startup/reportUncaughtError';
import { crashReporting } from '@/platform/monitoring/crashReporting';

export function initCrashLytics(): void {
  crashReporting.enableCollection();
  crashReporting.handleUncaughtErrors(reportUncaughtError);
}
