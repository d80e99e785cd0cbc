import { z } from 'zod';
import { safeJsonParse } from '@/platform/json';

/** The fields of a stored survey that a message may set. */
export const updateSurveyValidation = z
  .strictObject({
    surveyPk: z.string(),
    applicationId: z.string(),
    waitConfirmation: z.boolean(),
    environmentId: z.number(),
    formId: z.number(),
    posId: z.number(),
    tenant: z.string(),
    userId: z.number(),
    userName: z.string(),
    itemId: z.number(),
    itemType: z.string(),
    headerCustomInfo: z.string(),
    groupCustomInfo: z.string(),
    appVersion: z.string(),
    resultLevel: z.string(),
    createdAt: z.string(),
    repliedAt: z.string(),
    sentAt: z.string(),
    openEditResultAt: z.string(),
    editAt: z.string(),
    sendEditAt: z.string(),
    methodVersion: z.number(),
    deadLettered: z.boolean(),
  })
  .partial();

export type SurveyUpdate = z.infer<typeof updateSurveyValidation>;

/** No message may overwrite the promoter's photos and corrections, which can't be restored. */
const FORBIDDEN_FIELDS = ['id', 'modules', 'products'];

interface UpdateMessage {
  surveyId?: string;
  /** The fields with their new values, as JSON text. */
  updateFields?: string;
}

export function validateIRUpdateSurveyData({ surveyId, updateFields }: UpdateMessage) {
  if (!surveyId) throw new Error('Survey ID is required');
  const text = updateFields?.trim();
  if (!text) throw new Error('updateFields is required');

  const fields = safeJsonParse(text);
  if (FORBIDDEN_FIELDS.some((field) => Object.hasOwn(Object(fields), field))) {
    throw new Error('One or more fields are not allowed');
  }
  const { data, error } = updateSurveyValidation.safeParse(fields);
  if (error) {
    const issues = error.issues.map(({ path, message }) => `${path.join('.')}: ${message}`);
    throw new Error(`Invalid fields in updateFields: ${issues.join('; ')}`);
  }
  return { surveyId, updateFields: data };
}
