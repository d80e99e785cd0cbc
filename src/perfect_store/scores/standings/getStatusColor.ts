import { Color } from '@/ui/theme/Color';

export const ScoreRule = {
  CRITICAL: 'CRITICAL',
  IN_ATTENTION: 'IN_ATTENTION',
  PERFECT_STORE: 'PERFECT_STORE',
} as const;

export type ScoreRule = (typeof ScoreRule)[keyof typeof ScoreRule];

/** The percentage at which each standing ends, for scores that come without a standing. */
export const scoreThreshold = { CRITICAL: 34, IN_ATTENTION: 67, PERFECT_STORE: 100 } as const;

const colors: Record<ScoreRule, string> = {
  CRITICAL: Color.RED_600,
  IN_ATTENTION: Color.YELLOW_300,
  PERFECT_STORE: Color.GREEN_500,
};

/**
 * The colour for a score without a standing. A known rule decides; otherwise the percentage does.
 */
export function getStatusColor(score: number, rule?: ScoreRule): string {
  if (rule && rule in colors) return colors[rule];
  if (score < scoreThreshold.CRITICAL) return colors.CRITICAL;
  return score < scoreThreshold.IN_ATTENTION ? colors.IN_ATTENTION : colors.PERFECT_STORE;
}
