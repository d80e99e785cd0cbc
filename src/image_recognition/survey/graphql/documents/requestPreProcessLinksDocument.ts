import { gql, type TypedDocumentNode } from '@apollo/client';

interface RenewedLinks {
  /** "CHECK_JOB": the job has its photos already. */
  status?: string | null;
  imagesUrl?: string[] | null;
}

/** Renews the upload addresses of a job. */
export const requestPreProcessLinksDocument: TypedDocumentNode<
  { requestPreProcessLinks?: RenewedLinks | null },
  { surveyPk: string; jobPk: string }
> = gql`
  query requestPreProcessLinks($surveyPk: String!, $jobPk: ID!) {
    requestPreProcessLinks(surveyPk: $surveyPk, jobPk: $jobPk) {
      status
      imagesUrl
    }
  }
`;
