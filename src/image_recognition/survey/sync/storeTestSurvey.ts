import type { NewSurveyRecord } from '@/database/schemas/imageRecognition';
import { getSurveyPhotoPath } from '@/image_recognition/files/folders';
import { getFolderPath } from '@/image_recognition/files/photoPaths';
import { createSurvey } from '@/image_recognition/survey/repository/surveyWrites';
import { testSurvey } from '@/image_recognition/survey/repository/testSurvey';
import { files } from '@/platform/files/files';

/**
 * For tests: a finished survey of the account "demo" with its photos; `photos` says how many each
 * module has. Photo 2 of module 1 of survey "a" holds "a 1-2.jpg".
 */
export async function storeTestSurvey(
  id: string,
  photos: number[],
  changes: Partial<NewSurveyRecord> = {},
): Promise<void> {
  const modules = photos.map((count, position) => ({
    id: `${id}${position + 1}`,
    index: position + 1,
    displayIndex: 1,
    displayType: 'SHELF',
    photos: Array.from({ length: count }, (_, index) => ({
      filename: `${position + 1}-${index + 1}.jpg`,
    })),
  }));
  for (const { filename } of modules.flatMap((module) => module.photos)) {
    const path = getSurveyPhotoPath(id, filename);
    await files.createFolder(getFolderPath(path));
    await files.write(path, new TextEncoder().encode(`${id} ${filename}`));
  }
  const survey = { surveyUid: id, applicationId: `${id}/5/0`, tenant: 'demo', itemId: 5 };
  const createdAt = new Date().toISOString();
  await createSurvey(testSurvey({ id, ...survey, createdAt, modules, ...changes }));
}
