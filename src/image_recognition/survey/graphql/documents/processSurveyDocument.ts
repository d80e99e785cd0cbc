import { gql, type TypedDocumentNode } from '@apollo/client';
import type { SurveyItem } from '@/image_recognition/survey/graphql/documents/SurveyItem';

/** The display and the module in the shop that a job's photos show. */
export interface JobSequence {
  jobPk: string;
  display: number;
  module: number;
}

export interface ProcessSurveyVariables extends SurveyItem {
  appVersion: string;
  jobSequence: JobSequence[];
  repliedAt: string;
  background?: boolean;
  /** A `ResultLevel`. */
  resultLevel?: string;
  /** A JSON text, like `groupCustomInfo`. */
  headerCustomInfo?: string | null;
  groupCustomInfo?: string | null;
}

/** Answers "OK", or "CHECK_SURVEY" when the survey was processed before. */
export const processSurveyDocument: TypedDocumentNode<
  { processSurvey?: { status?: string | null } | null },
  ProcessSurveyVariables
> = gql`
  mutation processSurvey(
    $surveyPk: String!
    $itemId: Int!
    $itemType: String!
    $appVersion: String!
    $jobSequence: [JobSequence]!
    $repliedAt: String!
    $background: Boolean
    $resultLevel: ResultLevel
    $headerCustomInfo: AWSJSON
    $groupCustomInfo: AWSJSON
  ) {
    processSurvey(
      surveyPk: $surveyPk
      itemId: $itemId
      itemType: $itemType
      appVersion: $appVersion
      jobSequence: $jobSequence
      repliedAt: $repliedAt
      background: $background
      resultLevel: $resultLevel
      headerCustomInfo: $headerCustomInfo
      groupCustomInfo: $groupCustomInfo
    ) {
      status
    }
  }
`;
