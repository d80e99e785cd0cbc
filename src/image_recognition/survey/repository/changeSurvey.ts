import { getRealm } from '@/database/getRealm';
import {
  ImageRecognitionSurveySchemaName,
  type NewSurveyRecord,
  type SurveyRecord,
} from '@/database/schemas/imageRecognition';

export type SurveyChanges = Partial<Omit<NewSurveyRecord, 'id'>>;

/**
 * Reads a survey and stores its changed fields in one transaction, so that no other write gets lost
 * in between. False when there is no such survey; a failure of the store is thrown.
 */
export async function changeSurvey(
  id: string,
  change: (survey: SurveyRecord) => SurveyChanges,
): Promise<boolean> {
  const realm = await getRealm();
  return realm.write(() => {
    const survey = realm.objectForPrimaryKey(ImageRecognitionSurveySchemaName, id);
    if (!survey) return false;
    realm.create(ImageRecognitionSurveySchemaName, { ...change(survey), id }, 'modified');
    return true;
  });
}
