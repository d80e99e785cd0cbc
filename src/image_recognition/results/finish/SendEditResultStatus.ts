export const SendEditResultStatus = {
  LOADING: 'loading',
  SUCCESS: 'success',
} as const;

export type SendEditResultStatus = (typeof SendEditResultStatus)[keyof typeof SendEditResultStatus];
