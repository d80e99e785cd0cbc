interface Outcome {
  reported: boolean;
  reachedTarget: boolean;
}

/** How the lost points of something are coloured. */
export function getLossColor({ reported, reachedTarget }: Outcome) {
  if (!reported) return 'disabled';
  return reachedTarget ? 'success' : 'danger';
}
