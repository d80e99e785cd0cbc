import type { SurveyRecord } from '@/database/schemas/imageRecognition';
import { AccessInfo } from '@/services/host/hostModules';

/**
 * The surveys that may go out with the account of now. Those of other tenants wait on the phone
 * until somebody of theirs logs in again.
 */
export async function keepSurveysOfTenant(
  surveys: readonly SurveyRecord[],
): Promise<SurveyRecord[]> {
  const { client } = await AccessInfo.currentAccess();
  // Part of a host name, which is the same in upper and lower case.
  const current = client.split('.')[0].toLowerCase();
  return surveys.filter(({ tenant }) => tenant.toLowerCase() === current);
}
