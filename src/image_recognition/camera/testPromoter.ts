import { confirmStitchedPhoto } from '@/image_recognition/camera/protocols/confirmStitchedPhoto';
import { finishInsufficientDistanceModule } from '@/image_recognition/camera/protocols/finishInsufficientDistanceModule';
import { saveModule } from '@/image_recognition/camera/protocols/saveModule';
import { FS_SURVEY_CACHE_DIR, getSurveyPhotoPath } from '@/image_recognition/files/folders';
import {
  JobDisplayType,
  PhotoMode,
  ValidationStatus,
} from '@/image_recognition/state/enums/modules';
import { getThumbnailFullPath } from '@/image_recognition/files/PhotoPathUtils';
import { generateV4Uuid } from '@/image_recognition/state/ids/generateV4Uuid';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { testParams } from '@/image_recognition/state/records/testParams';
import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import {
  cameraPhotoModules,
  currentModule,
  irParams,
  moduleToEdit,
} from '@/image_recognition/state/signals/sessionSignals';
import { useCameraPreviewStore } from '@/image_recognition/state/stores/useCameraPreviewStore';
import { useSurveyStore } from '@/image_recognition/state/stores/useSurveyStore';
import { finishSurvey } from '@/image_recognition/survey/finish/finishSurvey';
import { checkModulesInFolder } from '@/image_recognition/survey/photos/checkModulesInFolder';
import { settleInterruptedFinishing } from '@/image_recognition/survey/photos/finishWithPhotos';
import { mountApplicationId } from '@/image_recognition/survey/repository/surveyIds';
import { getSurveyByApplicationId } from '@/image_recognition/survey/repository/surveyQueries';
import { startSurveysSync } from '@/image_recognition/survey/sync/startSurveysSync';
import { files } from '@/platform/files/files';

export { guardDatabaseWrites } from '@/platform/storage/databaseWriteGuard';
export { guardFileChanges } from '@/platform/files/fileChangeGuard';

/** A module to photograph. Each photo is a text, written as one byte per character. */
export interface PlannedModule {
  mode: PhotoMode;
  photos: string[];
  /** The index of the module that is photographed again. */
  replaces?: number;
}

const params = { ...testParams, tenant: 'demo' };
const applicationId = mountApplicationId(params.surveyId, params.id_field, params.groupId);

const findSurvey = () => getSurveyByApplicationId(applicationId, params.userName);

const readPhoto = async (path: string) => Buffer.from(await files.read(path)).toString('latin1');
const readPhotos = (modules: string[][]) =>
  Promise.all(modules.map((photos) => Promise.all(photos.map(readPhoto))));

/**
 * Opens the survey item as the host does. Answers the photos on the phone, grouped by module, or
 * undefined once they are sent.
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
 * Photographs the planned modules, then finishes and sends the survey; answers whether it is sent.
 * `onConfirmed` is called with a module's photos after each confirmation that makes or extends the
 * module.
 */
export async function workThrough(
  plan: PlannedModule[],
  onConfirmed: (photos: string[]) => void,
): Promise<boolean> {
  if (!(await findSurvey())) {
    useSurveyStore.getState().setApplicationId(applicationId);
    cameraPhotoModules.set(await checkModulesInFolder());
    for (const module of plan) await photograph(module, onConfirmed);
    await finishSurvey({ modules: cameraPhotoModules.get(), createdAt: new Date() });
    useSurveyStore.getState().setApplicationId(null);
  }
  const isSent = async () => !!(await findSurvey())?.sentAt;
  for (let pass = 0; pass < 5 && !(await isSent()); pass++) {
    await startSurveysSync('finish-survey', 2_000);
  }
  return isSent();
}

async function photograph(
  { mode, photos, replaces }: PlannedModule,
  onConfirmed: (photos: string[]) => void,
): Promise<void> {
  moduleToEdit.set(replaces === undefined ? null : cameraPhotoModules.get()[replaces]);
  const leave = () => onConfirmed(photos);
  for (const [index, photo] of photos.entries()) {
    const module = await takePhoto(mode, photo);
    if (mode === PhotoMode.INSUFFICIENT) {
      if ((await confirmStitchedPhoto()) > 1) onConfirmed(photos.slice(0, index + 1));
      continue;
    }
    currentModule.set(module);
    const [{ uri: photoUri }] = module.photos;
    await saveModule({ photoMode: mode, photoUri, onSave: leave, onKeepTakingPhotos: leave });
  }
  await finishInsufficientDistanceModule({ onFinish: leave });
  // The list of the modules changes on the next tick.
  await onNextTick(() => {});
}

/** Creates a photo as the camera leaves it for the promoter's confirmation. */
async function takePhoto(mode: PhotoMode, photo: string): Promise<CapturedModule> {
  const id = generateV4Uuid();
  const uri = `${FS_SURVEY_CACHE_DIR}/${id}.JPEG`;
  await files.createFolder(FS_SURVEY_CACHE_DIR);
  await files.write(uri, Buffer.from(photo, 'latin1'));
  await files.write(getThumbnailFullPath(uri), new Uint8Array(1));
  const module: CapturedModule = {
    id,
    protocol: mode,
    displayType: JobDisplayType.SHELF,
    photos: [{ uri }],
    validationStatus: ValidationStatus.NOT_PROCESSED,
    tags: [],
  };
  useCameraPreviewStore.getState().setCameraPreview(module);
  return module;
}
