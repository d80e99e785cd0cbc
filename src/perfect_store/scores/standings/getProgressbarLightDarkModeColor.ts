import { ScoreStatusLabel } from '@/perfect_store/scores/standings/ScoreStatusLabel';
import { Color } from '@/ui/theme/Color';
import type { ThemeMode } from '@/ui/theme/Theme';

const colors: Record<ThemeMode, Record<ScoreStatusLabel, string>> = {
  light: {
    [ScoreStatusLabel.CRITICAL]: Color.RED_600,
    [ScoreStatusLabel.WARNING]: Color.YELLOW_400,
    [ScoreStatusLabel.PERFECT]: Color.GREEN_500,
  },
  dark: {
    [ScoreStatusLabel.CRITICAL]: Color.RED_500,
    [ScoreStatusLabel.WARNING]: Color.YELLOW_200,
    [ScoreStatusLabel.PERFECT]: Color.GREEN_300,
  },
};

/** The colour of a score's progress bar; undefined for a standing that isn't known. */
export const getProgressbarLightDarkModeColor = (
  label: ScoreStatusLabel | undefined,
  mode: ThemeMode,
): string | undefined => label && colors[mode][label];
