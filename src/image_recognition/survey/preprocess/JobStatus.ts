/** The service's verdict on a module's photos. */
export const JobStatus = {
  /** Rejected, because of the problems that come with this status. */
  AUTO_IGNORED: 'AUTO_IGNORED',
  /** Accepted. */
  PROCESSING: 'PROCESSING',
  /** Not checked yet. */
  NEW: 'NEW',
} as const;

export type JobStatus = (typeof JobStatus)[keyof typeof JobStatus];
