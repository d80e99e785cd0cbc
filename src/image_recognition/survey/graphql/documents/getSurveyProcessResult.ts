import { gql, type TypedDocumentNode } from '@apollo/client';
import { PRODUCT_FIELDS } from '@/image_recognition/survey/graphql/documents/PRODUCT_FIELDS';
import type { SurveyItem } from '@/image_recognition/survey/graphql/documents/SurveyItem';
import type { SurveyProcessResult } from '@/image_recognition/survey/graphql/documents/SurveyProcessResult';

/** Answers null as long as there is no result. */
export const getSurveyProcessResult: TypedDocumentNode<
  { getSurveyProcessResult?: SurveyProcessResult | null },
  SurveyItem
> = gql`
  ${PRODUCT_FIELDS}
  query getSurveyProcessResult($surveyPk: String!, $itemId: Int!, $itemType: String!) {
    getSurveyProcessResult(surveyPk: $surveyPk, itemId: $itemId, itemType: $itemType) {
      totalProducts
      images
      products {
        ...ProductFields
      }
      config {
        mix
        canEditMix
        optionalMix
      }
    }
  }
`;
