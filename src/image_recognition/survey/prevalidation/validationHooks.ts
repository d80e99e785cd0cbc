import { refreshAllSurveyPhotos } from '@/image_recognition/survey/prevalidation/results/refreshAllSurveyPhotos';
import { requestPreProcessResult } from '@/image_recognition/survey/prevalidation/results/requestPreProcessResult';
import { validationMarks } from '@/image_recognition/survey/prevalidation/validationMarks';
import { useLazyQuery } from '@apollo/client/react';
import { getSurveyProcessResult } from '@/image_recognition/survey/graphql/documents/getSurveyProcessResult';
import { requestModuleJob } from '@/image_recognition/survey/prevalidation/requestModuleJob';
import { sendModulePhoto } from '@/image_recognition/survey/prevalidation/sendModulePhoto';
import { startValidation } from '@/image_recognition/survey/prevalidation/startValidation';

export const useGetPreProcessResult = () => ({
  requestPreProcessResult,
  refreshAllSurveyPhotos,
  isRefreshRunning: validationMarks.isRefreshRunning,
});

export const useQueryGetSurveyProcessResult = () => useLazyQuery(getSurveyProcessResult);

const operations = { requestPreProcess: requestModuleJob };

export const useRequestPreProcess = () => operations;

export const useSendImage = () => sendModulePhoto;

export const useValidateSurvey = () => ({
  startValidation,
  isValidationRunning: validationMarks.isValidationRunning,
});
