export const SendEditResultStatus = {
  LOADING: 'loading',
  SUCCESS: 'success',
  /** The service hasn't taken the corrections; they wait on the phone. */
  STORED: 'stored',
} as const;

export type SendEditResultStatus = (typeof SendEditResultStatus)[keyof typeof SendEditResultStatus];
