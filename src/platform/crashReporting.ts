import type { CrashReporter } from '@/platform/CrashReporter';

/** The browser's console shows uncaught errors by itself, so nothing is collected. */
export const crashReporting: CrashReporter = {
  enableCollection: () => {},
  handleUncaughtErrors: () => {},
  setAttribute: () => {},
  recordError: () => {},
};
