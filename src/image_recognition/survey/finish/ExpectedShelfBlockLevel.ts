/** Which difference from the expected number of modules the promoter is warned of. */
export const ExpectedShelfBlockLevel = {
  MORE: 'MORE',
  LESS: 'LESS',
  ALL: 'ALL',
} as const;

export type ExpectedShelfBlockLevel =
  (typeof ExpectedShelfBlockLevel)[keyof typeof ExpectedShelfBlockLevel];
