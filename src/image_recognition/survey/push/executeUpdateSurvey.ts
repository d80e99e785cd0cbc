import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import { updateSurveyById } from '@/image_recognition/survey/repository/surveyWrites';
import { auditMessaging } from '@/image_recognition/survey/push/auditMessaging';
import type { UpdateSurveyData } from '@/image_recognition/survey/push/MessagingData';

export async function executeUpdateSurvey({ id, updateFields }: UpdateSurveyData): Promise<void> {
  const update = stringifyForLog({ id, updateFields });
  auditMessaging(`Executing update survey with: ${update}`);
  try {
    if (await updateSurveyById(id, updateFields)) {
      auditMessaging(`Survey updated successfully with ID: ${update}`);
    } else {
      auditMessaging.error(`Failed to update survey with ID: ${update}`);
    }
  } catch (error) {
    auditMessaging.error(`Error updating survey: ${stringifyForLog({ id, updateFields, error })}`);
  }
}
