import { gql, type TypedDocumentNode } from '@apollo/client';
import type { SurveyItem } from '@/image_recognition/survey/graphql/documents/SurveyItem';

export interface RequestPreProcessVariables extends SurveyItem {
  /** How many photos the module has. */
  images: number;
  /** A `JobDisplayType`. */
  displayType?: string;
  /** `ModuleTags`. */
  tags?: readonly string[];
}

/** A job of one module, with an upload address for each of its photos. */
export interface PreProcessJob {
  jobPk?: string | null;
  imagesUrl?: string[] | null;
  /** "SURVEY_ITEM_FINISHED": the service needs no more photos of this item. */
  status?: string | null;
}

export const requestPreProcessDocument: TypedDocumentNode<
  { requestPreProcess?: PreProcessJob | null },
  RequestPreProcessVariables
> = gql`
  mutation requestPreProcess(
    $images: Int!
    $itemId: Int!
    $itemType: String!
    $surveyPk: String!
    $displayType: JobDisplayType
    $tags: [JobTag!]
  ) {
    requestPreProcess(
      images: $images
      itemId: $itemId
      itemType: $itemType
      surveyPk: $surveyPk
      displayType: $displayType
      tags: $tags
    ) {
      jobPk
      imagesUrl
      status
    }
  }
`;
