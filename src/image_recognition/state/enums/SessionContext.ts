/** Where image-recognition work runs: on the promoter's screens or in the surveys sync. */
export const SessionContext = {
  FOREGROUND: 'foreground',
  BACKGROUND: 'background',
} as const;

export type SessionContext = (typeof SessionContext)[keyof typeof SessionContext];
