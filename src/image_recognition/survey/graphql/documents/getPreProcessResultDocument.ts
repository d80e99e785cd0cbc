import { gql, type TypedDocumentNode } from '@apollo/client';

/** The service's verdict on a job's photos. */
export interface PreProcessResult {
  /** A `JobStatus`. */
  status: string;
  jobPk: string;
  /** `ValidationProblems`, and others that a newer service may name. */
  problems?: string[] | null;
}

export const getPreProcessResultDocument: TypedDocumentNode<
  { getPreProcessResult?: PreProcessResult | null },
  { jobPk: string }
> = gql`
  query getPreProcessResult($jobPk: ID!) {
    getPreProcessResult(jobPk: $jobPk) {
      status
      jobPk
      problems
    }
  }
`;
