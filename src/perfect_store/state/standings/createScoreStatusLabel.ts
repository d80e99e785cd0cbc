import { ScoreStatusLabel } from '@/perfect_store/state/standings/ScoreStatusLabel';
import { ScoreStatusTypes } from '@/perfect_store/state/standings/ScoreStatusTypes';

const labels: ReadonlyMap<string | undefined, ScoreStatusLabel> = new Map([
  [ScoreStatusTypes.CRITICAL, ScoreStatusLabel.CRITICAL],
  [ScoreStatusTypes.WARNING, ScoreStatusLabel.WARNING],
  [ScoreStatusTypes.PERFECT, ScoreStatusLabel.PERFECT],
]);

/** None for a standing that the score engine's client has named itself. */
export const createScoreStatusLabel = (standingName?: string): ScoreStatusLabel | undefined =>
  labels.get(standingName);
