import type { SurveyRecord } from '@/database/schemas/imageRecognition';
import { noteOutage } from '@/image_recognition/state/foreground/outages';
import { getCurrentTenant } from '@/image_recognition/survey/repository/getCurrentTenant';

/**
 * The surveys of the tenant that is logged in now. Those of another tenant wait on the phone until
 * one of its users logs in again. Nothing tells when that happens, so waiting surveys count as an
 * outage, after which a later pass follows.
 */
export async function keepSurveysOfTenant(
  surveys: readonly SurveyRecord[],
): Promise<SurveyRecord[]> {
  if (surveys.length === 0) return [];
  const current = await getCurrentTenant();
  const own = surveys.filter(({ tenant }) => tenant.toLowerCase() === current);
  if (own.length < surveys.length) noteOutage();
  return own;
}
