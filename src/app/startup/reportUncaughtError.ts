import { safeJsonStringify } from '@/platform/json';
import { crashReporting } from '@/platform/monitoring/crashReporting';
import { CrashLyticsReporterModule } from '@/services/host/CrashLyticsReporterModule';

/** Tells crash reporting and the host; the runtime may leave out whether the error is fatal. */
export function reportUncaughtError(thrown: unknown, isFatal?: boolean): void {
  const error = toError(thrown);
  crashReporting.setAttribute('isFatal', String(isFatal === true));
  crashReporting.recordError(error);

  const { message, stack, name } = error;
  CrashLyticsReporterModule?.reportError({ message, stack, name, isFatal });
}

function toError(thrown: unknown): Error {
  if (thrown instanceof Error) return thrown;
  return new Error(
    typeof thrown === 'string' ? thrown : safeJsonStringify(thrown, { minify: true }),
  );
}
