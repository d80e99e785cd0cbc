import { useLazyQuery } from '@apollo/client/react';
import { getSurveyProcessResult } from '@/image_recognition/survey/graphql/documents/getSurveyProcessResult';

export const useQueryGetSurveyProcessResult = () => useLazyQuery(getSurveyProcessResult);
