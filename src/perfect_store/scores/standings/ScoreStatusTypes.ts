/** The standings as the score engine names them. */
export const ScoreStatusTypes = {
  CRITICAL: 'Critical',
  WARNING: 'Warning',
  PERFECT: 'Perfect',
} as const;

export type ScoreStatusTypes = (typeof ScoreStatusTypes)[keyof typeof ScoreStatusTypes];
