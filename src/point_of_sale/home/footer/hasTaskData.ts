/** A visit without tasks has no progress to show. */
export const hasTaskData = (finished?: number | null, total?: number | null): boolean =>
  finished != null && total != null && total > 0;
