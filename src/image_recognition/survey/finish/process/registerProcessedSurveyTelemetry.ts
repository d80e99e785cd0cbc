import { InstanaCustomEvents } from '@/image_recognition/state/analytics/InstanaCustomEvents';
import { reportSurveyEvent } from '@/image_recognition/state/analytics/reportSurveyEvent';

export const registerProcessedSurveyTelemetry = (surveyPk: string): void =>
  reportSurveyEvent(InstanaCustomEvents.SURVEY_PROCESSED_SUCCESSFULLY, surveyPk);
