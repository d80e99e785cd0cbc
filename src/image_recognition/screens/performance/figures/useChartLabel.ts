import { useMemo } from 'react';
import { roundNoiseAway } from '@/image_recognition/state/rules/roundNoiseAway';
import { Color } from '@/ui/theme/Color';

interface ChartLabel {
  /** The share of valid photos in whole percent. */
  score: number;
  /** The lower of the two weeks' scores, in whole percent of the higher one. */
  scoreVariation: number;
  color: string;
  /** Whether the score is higher than in the week before. */
  isPositive: boolean;
}

/** `lastVisitScore` is the score of the week before, from 0 to 1. */
export function getChartLabel(
  goodImagesCount: number,
  badImagesCount: number,
  lastVisitScore: number | undefined,
): ChartLabel {
  const total = goodImagesCount + badImagesCount;
  const score = total > 0 ? Math.floor(roundNoiseAway((100 * goodImagesCount) / total)) : 0;
  const before = lastVisitScore === undefined ? NaN : roundNoiseAway(100 * lastVisitScore);
  const isPositive = score > before;
  const variation = isPositive ? before / score : score / before;
  return {
    score,
    // Without photos, or without a week before, there is nothing to compare.
    scoreVariation: total > 0 ? Math.floor(roundNoiseAway(100 * variation)) || 0 : 0,
    color: isPositive ? Color.GREEN_700 : Color.RED_700,
    isPositive,
  };
}

export const useChartLabel = (
  goodImagesCount: number,
  badImagesCount: number,
  lastVisitScore: number | undefined,
): ChartLabel =>
  useMemo(
    () => getChartLabel(goodImagesCount, badImagesCount, lastVisitScore),
    [goodImagesCount, badImagesCount, lastVisitScore],
  );
