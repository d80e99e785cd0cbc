import { gql, type TypedDocumentNode } from '@apollo/client';
import type { NewSurvey } from '@/image_recognition/state/records/getNewSurvey';

export type CreateSurveyVariables = NewSurvey;

export const getCreateSurveyVariables = (variables: CreateSurveyVariables) => variables;

/** Answers the survey's key. */
export const createSurveyDocument: TypedDocumentNode<
  { createSurvey?: string | null },
  CreateSurveyVariables
> = gql`
  mutation createSurvey(
    $surveyUid: String!
    $environmentId: Int!
    $formId: Int!
    $posId: Int!
    $tenant: String!
    $userId: Int!
    $userName: String!
    $waitConfirmation: Boolean!
  ) {
    createSurvey(
      surveyUid: $surveyUid
      environmentId: $environmentId
      formId: $formId
      posId: $posId
      tenant: $tenant
      userId: $userId
      userName: $userName
      waitConfirmation: $waitConfirmation
    )
  }
`;
