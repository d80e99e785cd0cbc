import type { SurveyRecord } from '@/database/schemas/imageRecognition';
import { keepSurveysOfTenant } from '@/image_recognition/survey/sync/keepSurveysOfTenant';

/**
 * Fails when somebody of another tenant has logged in: each request goes out with the account of its
 * moment, and theirs would take the survey to the wrong service.
 */
export async function requireAccountOf(survey: SurveyRecord): Promise<void> {
  const [own] = await keepSurveysOfTenant([survey]);
  if (!own) throw new Error('The account has changed');
}
