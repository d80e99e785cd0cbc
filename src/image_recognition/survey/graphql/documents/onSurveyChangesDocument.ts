import { gql, type TypedDocumentNode } from '@apollo/client';
import type { PreProcessResult } from '@/image_recognition/survey/graphql/documents/getPreProcessResultDocument';
import { PRODUCT_FIELDS } from '@/image_recognition/survey/graphql/documents/PRODUCT_FIELDS';
import type { SurveyItem } from '@/image_recognition/survey/graphql/documents/SurveyItem';
import type { SurveyProcessResult } from '@/image_recognition/survey/graphql/documents/SurveyProcessResult';

/** The verdict on a job's photos, or the result of the whole survey item. */
export interface SurveyChange extends SurveyItem {
  eventType?: string | null;
  preProcessResult?: PreProcessResult | null;
  surveyProcessResult?: SurveyProcessResult | null;
}

/** `subscriptionTimeoutLink` recognises this subscription by its operation name. */
export const onSurveyChangesDocument: TypedDocumentNode<
  { onSurveyChanges?: SurveyChange | null },
  SurveyItem
> = gql`
  ${PRODUCT_FIELDS}
  subscription onSurveyChanges($itemId: Int!, $itemType: String!, $surveyPk: String!) {
    onSurveyChanges(itemId: $itemId, itemType: $itemType, surveyPk: $surveyPk) {
      surveyPk
      itemType
      itemId
      eventType
      preProcessResult {
        jobPk
        problems
        status
      }
      surveyProcessResult {
        config {
          optionalMix
          canEditMix
          mix
        }
        products {
          ...ProductFields
        }
        images
        totalProducts
      }
    }
  }
`;
