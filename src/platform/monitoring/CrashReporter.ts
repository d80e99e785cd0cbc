/** `isFatal` tells whether the error ends the app; some runtimes leave it out. */
export type UncaughtErrorHandler = (thrown: unknown, isFatal?: boolean) => void;

export interface CrashReporter {
  enableCollection(): void;
  /** Replaces the runtime's own handling of uncaught errors. */
  handleUncaughtErrors(handler: UncaughtErrorHandler): void;
  setAttribute(name: string, value: string): void;
  recordError(error: Error): void;
}
