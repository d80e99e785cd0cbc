/** What the promoter may do with a survey's result: nothing, see it, or see and correct it. */
export const ResultLevel = {
  VALID: 'VALID',
  VIEW: 'VIEW',
  EDIT: 'EDIT',
} as const;

export type ResultLevel = (typeof ResultLevel)[keyof typeof ResultLevel];
