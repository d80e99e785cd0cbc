import { startValidation } from '@/image_recognition/survey/validation/startValidation';
import { validationMarks } from '@/image_recognition/survey/validation/validationMarks';

export const useValidateSurvey = () => ({
  startValidation,
  isValidationRunning: validationMarks.isValidationRunning,
});
