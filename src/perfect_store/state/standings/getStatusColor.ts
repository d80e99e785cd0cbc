import { Color } from '@/ui/theme/Color';

export const ScoreRule = {
  CRITICAL: 'CRITICAL',
  IN_ATTENTION: 'IN_ATTENTION',
  PERFECT_STORE: 'PERFECT_STORE',
} as const;

export type ScoreRule = (typeof ScoreRule)[keyof typeof ScoreRule];

/** Where each band ends, whatever ranges the score engine has. */
export const scoreThreshold = { CRITICAL: 34, IN_ATTENTION: 67, PERFECT_STORE: 100 } as const;

const colors: Record<ScoreRule, string> = {
  CRITICAL: Color.RED_600,
  IN_ATTENTION: Color.YELLOW_300,
  PERFECT_STORE: Color.GREEN_500,
};

/** For a score that comes without a standing; the rule, when there is one, wins. */
export function getStatusColor(score: number, rule?: ScoreRule): string {
  if (rule && rule in colors) return colors[rule];
  if (score < scoreThreshold.CRITICAL) return colors.CRITICAL;
  return score < scoreThreshold.IN_ATTENTION ? colors.IN_ATTENTION : colors.PERFECT_STORE;
}
