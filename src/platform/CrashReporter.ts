/** The runtime may leave out whether the error ends the app. */
export type UncaughtErrorHandler = (thrown: unknown, isFatal?: boolean) => void;

export interface CrashReporter {
  enableCollection(): void;
  /** Takes the place of the runtime's own handling. */
  handleUncaughtErrors(handler: UncaughtErrorHandler): void;
  setAttribute(name: string, value: string): void;
  recordError(error: Error): void;
}
