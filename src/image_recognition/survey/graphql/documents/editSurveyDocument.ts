import { gql, type TypedDocumentNode } from '@apollo/client';
import type { SurveyItem } from '@/image_recognition/survey/graphql/documents/SurveyItem';

/** One corrected field; only the value of the field's type is filled. */
export interface ValueChange {
  /** An `EEditField`. */
  field: string;
  stringValue?: string | null;
  intValue?: number | null;
  floatValue?: number | null;
  floatListValue?: (number | null)[] | null;
  statusValue?: string | null;
  booleanValue?: boolean | null;
}

export interface EditSurveyVariables extends SurveyItem {
  /** Whether the promoter has seen the result that is corrected here. */
  audit: boolean;
  products?: { ean: string; changes: ValueChange[] }[];
  repliedAt?: string;
  readOnlyFields?: string[];
  methodVersion?: string;
}

export const getEditSurveyVariables = (variables: EditSurveyVariables) => variables;

export const editSurveyDocument: TypedDocumentNode<
  { editSurvey?: { status?: string | null } | null },
  EditSurveyVariables
> = gql`
  mutation editSurvey(
    $surveyPk: String!
    $itemId: Int!
    $itemType: String!
    $audit: Boolean!
    $products: [ProductChangeInput]
    $repliedAt: String
    $readOnlyFields: [EditField]
    $methodVersion: String
  ) {
    editSurvey(
      surveyPk: $surveyPk
      itemId: $itemId
      itemType: $itemType
      audit: $audit
      products: $products
      repliedAt: $repliedAt
      readOnlyFields: $readOnlyFields
      methodVersion: $methodVersion
    ) {
      status
    }
  }
`;
