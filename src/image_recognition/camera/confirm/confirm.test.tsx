import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { testHost } from '@demo/host/testHost';
import '@/i18n/i18n';
import { CameraPreviewScreen } from '@/image_recognition/camera/confirm/CameraPreviewScreen';
import { getCaptionBottom } from '@/image_recognition/camera/confirm/getCaptionBottom';
import { PhotoPreviewScreen } from '@/image_recognition/camera/confirm/PhotoPreviewScreen';
import { getThumbnailFullPath } from '@/image_recognition/files/PhotoPathUtils';
import type { PhotoMode } from '@/image_recognition/state/enums/modules';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { testParams } from '@/image_recognition/state/records/testParams';
import * as session from '@/image_recognition/state/signals/sessionSignals';
import { useCameraPreviewStore } from '@/image_recognition/state/stores/useCameraPreviewStore';
import { useModuleStore } from '@/image_recognition/state/stores/useModuleStore';
import {
  readTestPhoto,
  removeTestPhotos,
  takeTestPhoto,
} from '@/image_recognition/survey/photos/testPhotos';
import { changeBrowserPhone } from '@/platform/browserPhone';
import { files } from '@/platform/files/files';
import { navigationRef } from '@/services/navigation/navigationRef';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import type { RouteParams } from '@/services/navigation/RouteParams';

const {
  IMAGE_RECOGNITION_HOME: HOME,
  IMAGE_RECOGNITION_CAMERA: CAMERA,
  IMAGE_RECOGNITION_CAMERA_PREVIEW: PREVIEW,
  IMAGE_RECOGNITION_PHOTO_VALIDATION: VALIDATION,
  IMAGE_RECOGNITION_PHOTO_PREVIEW: VIEWER,
} = NavigationRoutes;
const { cameraPhotoModules, currentModule } = session;

const Stack = createNativeStackNavigator<Pick<RouteParams, keyof RouteParams>>();
const Nothing = () => null;
const noEdges = { x: 0, y: 0, width: 0, height: 0, top: 0, right: 0, bottom: 0, left: 0 };

beforeEach(async () => {
  await removeTestPhotos();
  session.irBackgroundTraceId.set('t');
  session.irParams.set(testParams);
  session.moduleToEdit.set(null);
  session.keepCurrentFreezerModule.set(false);
  session.userHasConfirmedTakenPhoto.set(false);
  cameraPhotoModules.set([]);
  currentModule.set(null);
  useModuleStore.getState().reset();
  useCameraPreviewStore.getState().setCameraPreview(null);
  render(
    <SafeAreaProvider initialMetrics={{ frame: noEdges, insets: noEdges }}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name={HOME} component={Nothing} />
          <Stack.Screen name={CAMERA} component={Nothing} />
          <Stack.Screen name={PREVIEW} component={CameraPreviewScreen} />
          <Stack.Screen name={VALIDATION} component={Nothing} />
          <Stack.Screen name={VIEWER} component={PhotoPreviewScreen} />
        </Stack.Navigator>
      </NavigationContainer>
    </SafeAreaProvider>,
  );
});

const getRoutes = () => navigationRef.getRootState()!.routes.map(({ name }) => name);
const press = (id: string) => fireEvent.press(screen.getByTestId(`camera-preview-${id}`));
const goBack = () => act(() => navigationRef.goBack());
const getDecisions = () =>
  testHost.calls
    .filter(({ args }) => args[0] === 'RI.CameraPreview.Click.Mobile')
    .map(({ args }) => (args[1] as { RI_PhotoApproval: string }).RI_PhotoApproval);
const getPhotos = async () =>
  Promise.all(
    cameraPhotoModules
      .get()
      .map(({ photos }) => Promise.all(photos.map(({ uri }) => readTestPhoto(uri)))),
  );

/** Takes a photo and opens the preview, as the shutter does. */
async function capture(protocol: PhotoMode, name: string): Promise<string> {
  const uri = await takeTestPhoto(name);
  const module: CapturedModule = {
    id: name,
    protocol,
    displayType: protocol === 'HORIZONTAL' ? 'HORIZONTAL_FREEZER' : 'SHELF',
    photos: [{ uri }],
    validationStatus: 'NOT_PROCESSED',
    tags: [],
  };
  act(() => {
    if (!getRoutes().includes(CAMERA)) navigationRef.navigate(CAMERA, { mode: protocol });
    if (protocol !== 'INSUFFICIENT') currentModule.set({ ...module });
    useCameraPreviewStore.getState().setCameraPreview(module);
    navigationRef.navigate(PREVIEW, { mode: protocol, photoPath: [uri] });
  });
  await screen.findByTestId('camera-preview-footer-confirm-button');
  return uri;
}

/** Confirms the photo and waits until the preview has closed. */
async function confirm(): Promise<void> {
  press('footer-confirm-button');
  await waitFor(() => expect(getRoutes()).not.toContain(PREVIEW));
}

test('a confirmed single photo is a module, once, and leads to photo validation', async () => {
  const uri = await capture('SUFFICIENT', 'a');
  act(() => {
    press('footer-confirm-button');
    // Steps back do nothing while the photo is being saved, from the first moment on.
    navigationRef.goBack();
  });
  press('footer-confirm-button');
  press('footer-redo-button');
  goBack();
  await waitFor(() => expect(getRoutes()).toEqual([HOME, VALIDATION]));
  await waitFor(() => expect(useModuleStore.getState().cameraPhotoModules).toHaveLength(1));

  expect(await getPhotos()).toEqual([['a']]);
  expect(cameraPhotoModules.get()).toMatchObject([{ id: 'a', moduleIndex: 1 }]);
  expect(useModuleStore.getState().cameraPhotoModules[0].photos[0].uri).not.toBe(uri);
  expect(getDecisions()).toEqual(['Confirmado']);
  expect([currentModule.get(), session.userHasConfirmedTakenPhoto.get()]).toEqual([null, false]);
});

test('photo validation below the camera is gone back to', async () => {
  act(() => navigationRef.navigate(VALIDATION));
  await capture('SUFFICIENT', 'a');
  await confirm();
  expect(getRoutes()).toEqual([HOME, VALIDATION]);
});

test.each(['redo', 'back'])('%s deletes the photo and its thumbnail', async (way) => {
  const uri = await capture('SUFFICIENT', 'a');
  // The first step back ends the full screen.
  press('fullscreen-button');
  expect(screen.queryByTestId('camera-preview-confirm-dialog-container')).toBeNull();
  goBack();
  expect(getRoutes()).toEqual([HOME, CAMERA, PREVIEW]);
  expect(screen.getByText('Is this the final photo you want to upload?')).toBeTruthy();

  if (way === 'redo') press('footer-redo-button');
  else goBack();
  expect(getRoutes()).toEqual([HOME, CAMERA]);
  expect(getDecisions()).toEqual(way === 'redo' ? ['Rejeitado'] : []);
  expect([currentModule.get(), useCameraPreviewStore.getState().cameraPreview]).toEqual([
    null,
    null,
  ]);
  await waitFor(async () =>
    expect([await files.getInfo(uri), await files.getInfo(getThumbnailFullPath(uri))]).toEqual([
      null,
      null,
    ]),
  );
});

test('a stitching grows by confirmed photos only, and its third one closes it', async () => {
  await capture('INSUFFICIENT', 'a');
  await confirm();
  expect(getRoutes()).toEqual([HOME, CAMERA]);
  await capture('INSUFFICIENT', 'x');
  expect(screen.getByTestId('two-photo-layout-container')).toBeTruthy();
  press('footer-redo-button');
  expect(currentModule.get()?.photos).toHaveLength(1);

  await capture('INSUFFICIENT', 'b');
  await confirm();
  await capture('INSUFFICIENT', 'c');
  expect(screen.getByTestId('three-photo-layout-container')).toBeTruthy();
  await confirm();
  expect(getRoutes()).toEqual([HOME, VALIDATION]);
  expect(await getPhotos()).toEqual([['a', 'b', 'c']]);
});

test('a confirmed freezer photo leads back to the camera, which hears of it', async () => {
  await capture('HORIZONTAL', 'a');
  await confirm();
  const { name, params } = navigationRef.getCurrentRoute()!;
  expect([name, params]).toEqual([
    CAMERA,
    { mode: 'HORIZONTAL', acceptedImagePath: [expect.stringContaining('HFREEZER')] },
  ]);
  await waitFor(async () => expect(await getPhotos()).toEqual([['a']]));
});

test.each<[PhotoMode, string[]]>([
  ['SUFFICIENT', ['c']],
  ['INSUFFICIENT', ['a', 'b', 'c']],
])('a %s photo that could not be stored can be confirmed again', async (mode, photos) => {
  for (const name of photos.slice(0, -1)) {
    await capture(mode, name);
    await confirm();
  }
  const uri = await capture(mode, 'c');
  await files.move(uri, `${uri}.away`);
  press('footer-confirm-button');
  await screen.findByText('An error occurred while taking a photo!');
  expect([getRoutes(), cameraPhotoModules.get()]).toEqual([[HOME, CAMERA, PREVIEW], []]);

  await files.move(`${uri}.away`, uri);
  await confirm();
  expect(await getPhotos()).toEqual([photos]);
});

test('a third photo that could not be stored can be taken back alone', async () => {
  for (const name of ['a', 'b']) {
    await capture('INSUFFICIENT', name);
    await confirm();
  }
  const uri = await capture('INSUFFICIENT', 'c');
  await files.move(uri, `${uri}.away`);
  press('footer-confirm-button');
  await screen.findByText('An error occurred while taking a photo!');
  press('footer-redo-button');
  expect(getRoutes()).toEqual([HOME, CAMERA]);
  expect(currentModule.get()?.photos).toHaveLength(2);
});

test('without a photo there is a way back', async () => {
  act(() => navigationRef.navigate(CAMERA, { mode: 'SUFFICIENT' }));
  act(() => navigationRef.navigate(PREVIEW, { mode: 'SUFFICIENT', photoPath: ['x'] }));
  fireEvent.press(await screen.findByTestId('camera-preview-empty-result-try-again-button'));
  expect(getRoutes()).toEqual([HOME, CAMERA]);
});

test.each([
  ['below it, with room around', 360, 714, 32],
  ['in the narrow room below it', 320, 554, 5],
  ['over it, where there is no room', 360, 554, 45],
  ['over it, on a tablet', 800, 900, 32],
])('the question about an upright photo lies %s', (_place, width, height, bottom) => {
  expect(Math.round(getCaptionBottom({ width, height }, 54))).toBe(bottom);
});

test('the viewer shows photos of this phone and of the web, and closes', () => {
  changeBrowserPhone({ os: 'android' });
  const imagesUri = ['/documents/a.jpg', 'https://photos.example/b.jpg'];
  act(() => navigationRef.navigate(VIEWER, { imagesUri }));
  expect(screen.getAllByTestId(/^image-item/).map(({ props }) => props.source[0].uri)).toEqual([
    'file:///documents/a.jpg',
    'https://photos.example/b.jpg',
  ]);
  fireEvent.press(screen.getByLabelText('Back'));
  expect(getRoutes()).toEqual([HOME]);
});
