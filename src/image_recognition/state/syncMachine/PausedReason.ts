export const PausedReason = {
  /** The promoter paused. */
  USER: 'USER',
  /** The connection was lost. */
  CONNECTION: 'CONNECTION',
} as const;

export type PausedReason = (typeof PausedReason)[keyof typeof PausedReason];
