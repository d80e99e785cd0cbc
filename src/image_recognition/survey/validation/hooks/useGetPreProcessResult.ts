import { refreshAllSurveyPhotos } from '@/image_recognition/survey/validation/results/refreshAllSurveyPhotos';
import { requestPreProcessResult } from '@/image_recognition/survey/validation/results/requestPreProcessResult';
import { validationMarks } from '@/image_recognition/survey/validation/validationMarks';

export const useGetPreProcessResult = () => ({
  requestPreProcessResult,
  refreshAllSurveyPhotos,
  isRefreshRunning: validationMarks.isRefreshRunning,
});
