import { ScoreStatusTypes } from '@/perfect_store/scores/standings/ScoreStatusTypes';
import { Color } from '@/ui/theme/Color';

/** The colour of a score with this standing; an unknown standing counts as perfect. */
export function getScoreTextColor(standingKey?: string): string {
  if (standingKey === ScoreStatusTypes.CRITICAL) return Color.RED_600;
  return standingKey === ScoreStatusTypes.WARNING ? Color.YELLOW_600 : Color.GREEN_700;
}
