import type { CrashReporter } from '@/platform/monitoring/CrashReporter';

/** Collects nothing: the browser's console shows uncaught errors by itself. */
export const crashReporting: CrashReporter = {
  enableCollection: () => {},
  handleUncaughtErrors: () => {},
  setAttribute: () => {},
  recordError: () => {},
};
