import type { SurveyRecord } from '@/database/schemas/imageRecognition';
import { getCurrentTenant } from '@/image_recognition/survey/repository/getCurrentTenant';

/**
 * The surveys of the tenant that is logged in now. Those of another tenant wait on the phone until
 * one of its users logs in again.
 */
export async function keepSurveysOfTenant(
  surveys: readonly SurveyRecord[],
): Promise<SurveyRecord[]> {
  const current = await getCurrentTenant();
  return surveys.filter(({ tenant }) => tenant.toLowerCase() === current);
}
