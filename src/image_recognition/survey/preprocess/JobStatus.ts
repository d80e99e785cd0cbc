/** What the service says of a module's photos. */
export const JobStatus = {
  /** Refused, for the problems named with it. */
  AUTO_IGNORED: 'AUTO_IGNORED',
  /** Accepted. */
  PROCESSING: 'PROCESSING',
  /** Not looked at yet. */
  NEW: 'NEW',
} as const;

export type JobStatus = (typeof JobStatus)[keyof typeof JobStatus];
