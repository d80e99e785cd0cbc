import type { SurveyRecord } from '@/database/schemas/imageRecognition';
import { getCurrentTenant } from '@/image_recognition/survey/repository/getCurrentTenant';

/**
 * The surveys that may go out with the account of now. Those of other tenants wait on the phone
 * until somebody of theirs logs in again.
 */
export async function keepSurveysOfTenant(
  surveys: readonly SurveyRecord[],
): Promise<SurveyRecord[]> {
  const current = await getCurrentTenant();
  return surveys.filter(({ tenant }) => tenant.toLowerCase() === current);
}
