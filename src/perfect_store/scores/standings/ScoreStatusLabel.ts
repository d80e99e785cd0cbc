import { Resources } from '@/i18n/Resources';

const keys = {
  CRITICAL: Resources.PERFECT_STORE_STANDING_CRITICAL_STATE,
  WARNING: Resources.PERFECT_STORE_STANDING_WARNING_STATE,
  PERFECT: Resources.PERFECT_STORE_STANDING_PERFECT_STATE,
} as const;

/** The translation key of each standing; a key as the index gives the member's name back. */
export const ScoreStatusLabel = {
  ...keys,
  [keys.CRITICAL]: 'CRITICAL',
  [keys.WARNING]: 'WARNING',
  [keys.PERFECT]: 'PERFECT',
} as const;

export type ScoreStatusLabel = (typeof keys)[keyof typeof keys];
