import { ScoreStatusTypes } from '@/perfect_store/scores/standings/ScoreStatusTypes';
import { Color } from '@/ui/theme/Color';

export function getScoreColor(standing?: string): string {
  if (standing === ScoreStatusTypes.CRITICAL) return Color.RED_600;
  return standing === ScoreStatusTypes.WARNING ? Color.YELLOW_400 : Color.GREEN_500;
}
