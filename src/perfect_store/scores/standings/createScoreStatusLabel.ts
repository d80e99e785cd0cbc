import { ScoreStatusLabel } from '@/perfect_store/scores/standings/ScoreStatusLabel';
import { ScoreStatusTypes } from '@/perfect_store/scores/standings/ScoreStatusTypes';

const labels: ReadonlyMap<string | undefined, ScoreStatusLabel> = new Map([
  [ScoreStatusTypes.CRITICAL, ScoreStatusLabel.CRITICAL],
  [ScoreStatusTypes.WARNING, ScoreStatusLabel.WARNING],
  [ScoreStatusTypes.PERFECT, ScoreStatusLabel.PERFECT],
]);

/** The label of a standing; undefined if the client has given the standing a name of its own. */
export const createScoreStatusLabel = (standingName?: string): ScoreStatusLabel | undefined =>
  labels.get(standingName);
