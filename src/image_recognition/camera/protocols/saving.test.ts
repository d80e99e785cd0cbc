import { confirmStitchedPhoto } from '@/image_recognition/camera/protocols/confirmStitchedPhoto';
import { finishInsufficientDistanceModule } from '@/image_recognition/camera/protocols/finishInsufficientDistanceModule';
import { saveModule } from '@/image_recognition/camera/protocols/saveModule';
import type { PhotoMode } from '@/image_recognition/state/enums/modules';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { testParams } from '@/image_recognition/state/records/testParams';
import {
  cameraPhotoModules,
  currentModule,
  irParams,
  isVisibleFreezerCameraDialog,
  keepCurrentFreezerModule,
  moduleToEdit,
} from '@/image_recognition/state/signals/sessionSignals';
import { useCameraPreviewStore } from '@/image_recognition/state/stores/useCameraPreviewStore';
import { checkModulesInFolder } from '@/image_recognition/survey/photos/checkModulesInFolder';
import { listAllPhotos } from '@/image_recognition/survey/photos/moduleFolder';
import {
  readTestPhoto,
  removeTestPhotos,
  takeTestPhoto,
} from '@/image_recognition/survey/photos/testPhotos';
import { guardFileChanges } from '@/platform/files/fileChangeGuard';
import { sleep } from '@/services/sleep';

const leave = jest.fn();
const keepTaking = jest.fn();

beforeEach(async () => {
  jest.useFakeTimers({ now: 0, doNotFake: ['setTimeout', 'clearTimeout', 'setImmediate'] });
  await removeTestPhotos();
  irParams.set(testParams);
  cameraPhotoModules.set([]);
  for (const signal of [currentModule, moduleToEdit]) signal.set(null);
  useCameraPreviewStore.getState().setCameraPreview(null);
  keepCurrentFreezerModule.set(false);
  jest.clearAllMocks();
});
afterEach(() => {
  guardFileChanges();
  jest.useRealTimers();
});

const createModule = (protocol: PhotoMode, uris: string[]): CapturedModule => ({
  id: `module ${uris.join()}`,
  protocol,
  displayType: 'SHELF',
  photos: uris.map((uri) => ({ uri, width: 4000 })),
  validationStatus: 'NOT_PROCESSED',
  metadata: { cameraLensType: 1 },
  tags: ['LENS_NORMAL'],
});

const finish = () => finishInsufficientDistanceModule({ onFinish: leave });

async function confirmStitched(name: string): Promise<number> {
  const preview = createModule('INSUFFICIENT', [await takeTestPhoto(name)]);
  useCameraPreviewStore.getState().setCameraPreview(preview);
  return confirmStitchedPhoto();
}

/** Takes the photos and confirms them. */
async function photograph(protocol: PhotoMode, ...names: string[]): Promise<string | undefined> {
  // Nobody takes two photos within one second.
  jest.setSystemTime(Date.now() + 1000);
  if (protocol === 'INSUFFICIENT') {
    for (const name of names) await confirmStitched(name);
    await finish();
    return undefined;
  }
  const photoUri = await takeTestPhoto(names[0]);
  currentModule.set(createModule(protocol, [photoUri]));
  const saved = await saveModule({
    photoMode: protocol,
    photoUri,
    onSave: leave,
    onKeepTakingPhotos: keepTaking,
  });
  await sleep(0);
  return saved;
}

/** Each module's number and the contents of its photos' files. */
const readModules = () =>
  Promise.all(
    cameraPhotoModules.get().map(async ({ photos, ...module }) => {
      const number = module.moduleIndex ?? `${module.freezerIndex}/${module.freezerPhotoIndex}`;
      return [number, ...(await Promise.all(photos.map(({ uri }) => readTestPhoto(uri))))];
    }),
  );
/** The numbers in the file names: display, module or freezer, photo. */
const readNumbers = async () =>
  (await listAllPhotos())!
    .filter((name) => !name.includes('_thumb'))
    .map((name) => name.split('-').slice(1, 4).join('/'))
    .sort();

test('each protocol stores its photos and numbers its modules', async () => {
  await photograph('SUFFICIENT', 'shelf');
  expect(leave).toHaveBeenCalledTimes(1);
  expect(currentModule.get()).toBeNull();

  const saved = await photograph('HORIZONTAL', 'freezer 1');
  expect(keepTaking).toHaveBeenCalledWith(saved);
  expect(isVisibleFreezerCameraDialog.get()).toBe(true);
  keepCurrentFreezerModule.set(true);
  await photograph('HORIZONTAL', 'freezer 1, right');
  keepCurrentFreezerModule.set(false);
  await photograph('HORIZONTAL', 'freezer 2');
  await photograph('INSUFFICIENT', 'left', 'right');
  expect(leave).toHaveBeenCalledTimes(2);

  expect(await readModules()).toEqual([
    [1, 'shelf'],
    ['1/1', 'freezer 1'],
    ['1/2', 'freezer 1, right'],
    ['2/1', 'freezer 2'],
    [2, 'left', 'right'],
  ]);
  expect(await readNumbers()).toEqual(['1/1/1', '2/1/1', '3/1/2', '4/2/1', '5/2/1', '5/2/2']);
});

test('photographed again, a module keeps its place, and the service takes it for a new one', async () => {
  await photograph('INSUFFICIENT', 'left', 'right');
  await photograph('SUFFICIENT', 'shelf');
  const [first, second] = cameraPhotoModules.get();
  const judged: CapturedModule = {
    ...first,
    jobPk: 'J1',
    validationStatus: 'REJECTED',
    validationProblems: ['BLURRED' as never],
    metadata: { cameraLensType: 0.5, startedValidationTime: 1 },
    tags: ['LENS_ULTRAWIDE', 'PROTOCOL_NO_DISTANCE'],
  };
  cameraPhotoModules.set([judged, second]);

  moduleToEdit.set(judged);
  await photograph('INSUFFICIENT', 'new left', 'new right');
  expect(await readModules()).toEqual([
    [1, 'new left', 'new right'],
    [2, 'shelf'],
  ]);
  const [renewed] = cameraPhotoModules.get();
  expect(renewed.id).not.toBe(first.id);
  expect(renewed).toMatchObject({
    validationStatus: 'NOT_PROCESSED',
    metadata: { cameraLensType: 1 },
    tags: ['LENS_NORMAL', 'PROTOCOL_NO_DISTANCE'],
  });
  expect(renewed).not.toHaveProperty('jobPk');
  expect(renewed).not.toHaveProperty('validationProblems');
  expect(renewed.metadata).not.toHaveProperty('startedValidationTime');

  moduleToEdit.set(second);
  expect(await photograph('SUFFICIENT', 'new shelf')).toBeUndefined();
  expect((await readModules())[1]).toEqual([2, 'new shelf']);
  expect(await readNumbers()).toEqual(['1/1/1', '1/1/2', '2/2/1']);
  expect([moduleToEdit.get(), currentModule.get()]).toEqual([null, null]);
});

test.each<[PhotoMode, string[]]>([
  ['SUFFICIENT', ['shelf']],
  ['INSUFFICIENT', ['left', 'right']],
])('%s: the module to photograph again is gone, so the new one is added', async (mode, names) => {
  moduleToEdit.set(createModule(mode, ['/documents/gone.jpg']));
  await photograph(mode, ...names);
  expect(await readModules()).toEqual([[1, ...names]]);
  expect(moduleToEdit.get()).toBeNull();
});

test.each<[PhotoMode, string[]]>([
  ['SUFFICIENT', ['shelf']],
  ['HORIZONTAL', ['freezer']],
  ['INSUFFICIENT', ['left', 'right']],
])('%s: what can’t be stored stays with the camera, for another try', async (mode, names) => {
  const isInSurvey = (path: string) => path.includes('/survey_photos/') && path.endsWith('.jpg');
  guardFileChanges(async ({ operation, path }) => {
    if (operation === 'move' && isInSurvey(path)) throw new Error('disk full');
  });
  await expect(photograph(mode, ...names)).rejects.toThrow();
  expect(cameraPhotoModules.get()).toEqual([]);
  expect([leave.mock.calls, keepTaking.mock.calls]).toEqual([[], []]);

  guardFileChanges();
  const waiting = useCameraPreviewStore.getState().cameraPreview?.photos ?? [];
  const photos = [...currentModule.get()!.photos, ...(mode === 'INSUFFICIENT' ? waiting : [])];
  expect(await Promise.all(photos.map(({ uri }) => readTestPhoto(uri)))).toEqual(names);
});

test('one photo is no stitching, and two presses make one module', async () => {
  await photograph('INSUFFICIENT', 'left');
  expect([leave.mock.calls, cameraPhotoModules.get()]).toEqual([[], []]);

  expect(await confirmStitched('right')).toBe(2);
  await Promise.all([finish(), finish()]);
  expect(leave).toHaveBeenCalledTimes(1);
  expect(await readModules()).toEqual([[1, 'left', 'right']]);
});

test('a restart finds what was confirmed last, though the clock was set back on the way', async () => {
  const readStored = async () => {
    const modules = await checkModulesInFolder();
    return Promise.all(
      modules.map(({ photos }) => Promise.all(photos.map(({ uri }) => readTestPhoto(uri)))),
    );
  };
  const setClockBack = () => jest.setSystemTime(Date.now() - 3_600_000);
  await photograph('INSUFFICIENT', 'old left', 'old right');
  moduleToEdit.set(cameraPhotoModules.get()[0]);

  setClockBack();
  await confirmStitched('left');
  expect(await readStored()).toEqual([['old left', 'old right']]);
  await confirmStitched('middle');
  expect(await readStored()).toEqual([['left', 'middle']]);
  setClockBack();
  await confirmStitched('right');
  expect(await readStored()).toEqual([['left', 'middle', 'right']]);
  await finish();
  expect(await readStored()).toEqual([['left', 'middle', 'right']]);
});
