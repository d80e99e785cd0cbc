import { gql, type TypedDocumentNode } from '@apollo/client';
import type { SurveyItem } from '@/image_recognition/survey/graphql/documents/SurveyItem';

/** Answers how many modules the service expects. */
export const queryExpectedShelfCount: TypedDocumentNode<
  { getExpectedShelfCount?: number | null },
  SurveyItem
> = gql`
  query getExpectedShelfCount($surveyPk: String!, $itemId: Int!, $itemType: String!) {
    getExpectedShelfCount(surveyPk: $surveyPk, itemId: $itemId, itemType: $itemType)
  }
`;
