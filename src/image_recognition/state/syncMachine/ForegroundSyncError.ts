export const ForegroundSyncErrorKind = {
  /** It may pass, but the attempts are used up. */
  TRANSIENT_EXHAUSTED: 'TRANSIENT_EXHAUSTED',
  NON_RETRYABLE: 'NON_RETRYABLE',
} as const;

export type ForegroundSyncErrorKind =
  (typeof ForegroundSyncErrorKind)[keyof typeof ForegroundSyncErrorKind];

export interface ForegroundSyncError {
  kind: ForegroundSyncErrorKind;
  message: string;
  attempts: number;
}
