import { InstanaCustomEvents } from '@/image_recognition/state/analytics/InstanaCustomEvents';
import { reportSurveyEvent } from '@/image_recognition/state/analytics/reportSurveyEvent';

export const registerEditSurveyTelemetry = (surveyPk: string): void =>
  reportSurveyEvent(InstanaCustomEvents.SURVEY_EDITED_SUCCESSFULLY, surveyPk);
