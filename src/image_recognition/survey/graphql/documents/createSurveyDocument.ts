import { gql, type TypedDocumentNode } from '@apollo/client';

export interface CreateSurveyVariables {
  surveyUid: string;
  environmentId: number;
  formId: number;
  posId: number;
  tenant: string;
  userId: number;
  userName: string;
  waitConfirmation: boolean;
}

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
