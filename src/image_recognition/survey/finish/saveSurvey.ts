import type { SurveyRecord } from '@/database/schemas/imageRecognition';
import { audit } from '@/image_recognition/state/audit/audit';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import {
  mapExtrasToEntity,
  type FinishedSurvey,
} from '@/image_recognition/survey/finish/mapExtrasToEntity';
import { createSurvey } from '@/image_recognition/survey/repository/surveyWrites';

/** Stores a finished survey and answers its record; nothing when it couldn't be stored. */
export async function saveSurvey(finished: FinishedSurvey): Promise<SurveyRecord | undefined> {
  const survey = mapExtrasToEntity(finished);
  const isStored = await createSurvey(survey);
  audit({
    modules: LoggerModules.IR_PHOTO_VALIDATION,
    message: `Save survey: ${survey.surveyPk} - Status ${isStored} - Entity: ${stringifyForLog(survey)}`,
    isInfo: true,
  });
  return isStored ? survey : undefined;
}
