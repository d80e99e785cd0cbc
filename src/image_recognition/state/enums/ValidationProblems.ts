/** Why the recognition service rejects a module's photos. */
export const ValidationProblems = {
  BAD_ANGLE: 'BAD_ANGLE',
  BAD_FOCUS: 'BAD_FOCUS',
  NOT_A_SHELF: 'NOT_A_SHELF',
  OUT_OF_FRAME: 'OUT_OF_FRAME',
  LOW_QUALITY: 'LOW_QUALITY',
  STITCH_FAILED: 'STITCH_FAILED',
  OTHER: 'OTHER',
} as const;

export type ValidationProblems = (typeof ValidationProblems)[keyof typeof ValidationProblems];
