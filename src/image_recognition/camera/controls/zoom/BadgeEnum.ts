export const BadgeEnum = {
  NEW: 'NEW',
  ALERT: 'ALERT',
  NONE: 'NONE',
} as const;

export type BadgeEnum = (typeof BadgeEnum)[keyof typeof BadgeEnum];
