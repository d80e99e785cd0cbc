export const JobDisplayType = {
  SHELF: 'SHELF',
  EXTRA_DISPLAY: 'EXTRA_DISPLAY',
  FREEZER: 'FREEZER',
  HORIZONTAL_FREEZER: 'HORIZONTAL_FREEZER',
} as const;

export type JobDisplayType = (typeof JobDisplayType)[keyof typeof JobDisplayType];
