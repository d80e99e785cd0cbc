interface Outcome {
  reported: boolean;
  reachedTarget: boolean;
}

/** The colour for the lost points of a criterion, a group or a condition. */
export function getLossColor({ reported, reachedTarget }: Outcome) {
  if (!reported) return 'disabled';
  return reachedTarget ? 'success' : 'danger';
}
