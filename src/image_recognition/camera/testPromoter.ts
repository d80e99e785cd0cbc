import { finishInsufficientDistanceModule } from '@/image_recognition/camera/protocols/finishInsufficientDistanceModule';
import { saveModule } from '@/image_recognition/camera/protocols/saveModule';
import { FS_SURVEY_CACHE_DIR, getSurveyPhotoPath } from '@/image_recognition/files/folders';
import {
  JobDisplayType,
  PhotoMode,
  ValidationStatus,
} from '@/image_recognition/state/enums/modules';
import { generateV4Uuid } from '@/image_recognition/state/ids/generateV4Uuid';
import { testParams } from '@/image_recognition/state/records/testParams';
import {
  cameraPhotoModules,
  currentModule,
  irParams,
  moduleToEdit,
} from '@/image_recognition/state/signals/sessionSignals';
import { useSurveyStore } from '@/image_recognition/state/stores/useSurveyStore';
import { finishSurvey } from '@/image_recognition/survey/finish/finishSurvey';
import { checkModulesInFolder } from '@/image_recognition/survey/photos/checkModulesInFolder';
import { settleInterruptedFinishing } from '@/image_recognition/survey/photos/finishWithPhotos';
import { mountApplicationId } from '@/image_recognition/survey/repository/surveyIds';
import { getSurveyByApplicationId } from '@/image_recognition/survey/repository/surveyQueries';
import { startSurveysSync } from '@/image_recognition/survey/sync/startSurveysSync';
import { files } from '@/platform/files';

export { guardDatabaseWrites } from '@/platform/databaseWriteGuard';
export { guardFileChanges } from '@/platform/fileChangeGuard';

/** One photographed module, with its photos as texts of one byte a character. */
export interface PlannedModule {
  mode: PhotoMode;
  photos: string[];
}

const params = { ...testParams, tenant: 'demo' };
const applicationId = mountApplicationId(params.surveyId, params.id_field, params.groupId);

const findSurvey = () => getSurveyByApplicationId(applicationId);

const readPhoto = async (path: string) => Buffer.from(await files.read(path)).toString('latin1');
const readPhotos = (modules: string[][]) =>
  Promise.all(modules.map((photos) => Promise.all(photos.map(readPhoto))));

/**
 * For tests: opens the survey item as the host does and answers the photos that the phone has of
 * it, by module; undefined once they are sent.
 */
export async function openSurvey(): Promise<string[][] | undefined> {
  await settleInterruptedFinishing();
  irParams.set(params);
  const survey = await findSurvey();
  if (survey?.sentAt) return undefined;
  const modules = survey
    ? survey.modules.map(({ photos }) =>
        photos.map(({ filename }) => getSurveyPhotoPath(survey.id, filename)),
      )
    : (await checkModulesInFolder()).map(({ photos }) => photos.map(({ uri }) => uri));
  return readPhotos(modules);
}

/**
 * For tests: photographs what is missing in the open survey, then finishes and sends it; answers
 * whether it is sent. `onSaved` hears after each module how many are safe on the phone.
 */
export async function workThrough(
  plan: PlannedModule[],
  onSaved: (modules: number) => void,
): Promise<boolean> {
  if (!(await findSurvey())) {
    useSurveyStore.getState().setApplicationId(applicationId);
    for (const [position, module] of plan.entries()) await photograph(module, position, onSaved);
    await finishSurvey({ modules: await checkModulesInFolder(), createdAt: new Date() });
    useSurveyStore.getState().setApplicationId(null);
  }
  const isSent = async () => !!(await findSurvey())?.sentAt;
  for (let pass = 0; pass < 5 && !(await isSent()); pass++) {
    await startSurveysSync('finish-survey', 2_000);
  }
  return isSent();
}

async function photograph(
  { mode, photos }: PlannedModule,
  position: number,
  onSaved: (modules: number) => void,
): Promise<void> {
  const modules = await checkModulesInFolder();
  const taken = modules.at(position);
  if (taken?.photos.length === photos.length) return onSaved(position + 1);
  cameraPhotoModules.set(modules);
  // The phone died while this one was saved; the promoter photographs it again.
  moduleToEdit.set(taken ?? null);

  await files.createFolder(FS_SURVEY_CACHE_DIR);
  const uris: string[] = [];
  for (const photo of photos) {
    const path = `${FS_SURVEY_CACHE_DIR}/${Date.now()}-${uris.length}`;
    await files.write(`${path}.jpg`, Buffer.from(photo, 'latin1'));
    await files.write(`${path}_thumb.jpg`, new Uint8Array(1));
    uris.push(`${path}.jpg`);
  }
  currentModule.set({
    id: generateV4Uuid(),
    protocol: mode,
    displayType: JobDisplayType.SHELF,
    photos: uris.map((uri) => ({ uri })),
    validationStatus: ValidationStatus.NOT_PROCESSED,
    tags: [],
  });
  const leave = () => onSaved(position + 1);
  if (mode === PhotoMode.INSUFFICIENT) await finishInsufficientDistanceModule({ onFinish: leave });
  else {
    const [photoUri] = uris;
    await saveModule({ photoMode: mode, photoUri, onSave: leave, onKeepTakingPhotos: leave });
  }
}
