import { testHost } from '@demo/host/testHost';
import type { PhotoMode } from '@/image_recognition/state/enums/modules';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import type { IRParams } from '@/image_recognition/state/records/IRParams';
import { irBackgroundTraceId } from '@/image_recognition/state/signals/sessionSignals';
import { clearZustandStore } from '@/image_recognition/state/stores/clearZustandStore';
import { createOrReturnSurveyUid } from '@/image_recognition/state/stores/createOrReturnSurveyUid';
import { parseCaptureConfig } from '@/image_recognition/state/stores/parseCaptureConfig';
import { useCameraPreviewStore } from '@/image_recognition/state/stores/useCameraPreviewStore';
import { useCameraStore } from '@/image_recognition/state/stores/useCameraStore';
import { useModuleStore } from '@/image_recognition/state/stores/useModuleStore';
import { useSessionStore } from '@/image_recognition/state/stores/useSessionStore';
import { useSurveyStore } from '@/image_recognition/state/stores/useSurveyStore';
import { useSyncStore } from '@/image_recognition/state/stores/useSyncStore';
import { browserCameras } from '@/platform/camera/browserCameras';

const getLines = () =>
  testHost.calls.map(({ args }) =>
    String(args[0])
      .replace(/^\[t\] /, '')
      .replace('ZUSTAND - ', ''),
  );
const createModule = (id: string, changes?: Partial<CapturedModule>): CapturedModule => ({
  id,
  protocol: 'SUFFICIENT',
  displayType: 'SHELF',
  photos: [{ uri: `${id}.jpg` }],
  validationStatus: 'NOT_PROCESSED',
  tags: [],
  ...changes,
});

beforeEach(() => {
  irBackgroundTraceId.set('t');
  clearZustandStore();
  testHost.calls.length = 0;
});

test.each([
  [{ photoOutputMegapixels: 0, imageQuality: 0, photoQualityBalance: 'fast' }, [5, 1, 'balanced']],
  [
    { photoOutputMegapixels: 25, imageQuality: 150, photoQualityBalance: 'speed' },
    [20, 100, 'speed'],
  ],
  [{ photoOutputMegapixels: 7.5, imageQuality: 80.5 }, [5, 95, 'balanced']],
  [{ photoOutputMegapixels: '7', imageQuality: 80 }, [5, 80, 'balanced']],
  [undefined, [5, 95, 'balanced']],
])('the capture configuration %j becomes %j', (configuration, settings) => {
  expect(Object.values(parseCaptureConfig(configuration))).toEqual(settings);
  expect(getLines()).toEqual(
    configuration
      ? []
      : [expect.stringMatching(/^\[IR_ZUSTAND\] - \[ERROR\] - Error parsing capture config: ./)],
  );
});

describe('camera', () => {
  const camera = () => useCameraStore.getState();

  test('a setting that is not available is off', () => {
    camera().updateCameraSetting('exposure', { available: false });
    camera().updateCameraSetting('exposure', { status: 'ON' });
    expect(camera().cameraSettings.exposure).toEqual({ available: false, status: 'OFF' });
    expect(getLines()[0]).toBe(
      '[IR_CAMERA] - [CameraStore] - cameraSettings[exposure] updated {"available":false}',
    );
  });

  test('closing the camera screen keeps the flags and the flash', () => {
    camera().toggleFlash();
    camera().setIsCameraV2Enabled(true);
    camera().setActiveCameraDevice(browserCameras.wide[0]);
    camera().setActiveCameraDevice(undefined);
    camera().setActiveCameraIsUltraWideSupported(true);
    camera().resetCameraScreenState();
    expect(camera()).toMatchObject({
      isFlashOn: true,
      isCameraV2Enabled: true,
      activeCameraIsUltraWideSupported: false,
    });
    expect(getLines()).toEqual([
      '[IR_CAMERA] - [CameraStore] - Flash has been turned on',
      '[IR_CAMERA] - [CameraStore] - isCameraV2Enabled set to: true',
      '[IR_CAMERA] - [CameraStore] - activeCameraDevice set to: back-wide',
      '[IR_CAMERA] - [CameraStore] - activeCameraDevice set to: undefined',
      '[IR_CAMERA] - [CameraStore] - activeCameraIsUltraWideSupported set to: true',
      '[IR_CAMERA] - [CameraStore] - Camera screen state reset',
    ]);
  });
});

describe('modules', () => {
  const modules = () => useModuleStore.getState();
  const getNumbers = () =>
    modules().cameraPhotoModules.map(({ displayIndex, moduleIndex }) => [
      displayIndex,
      moduleIndex,
    ]);

  test('are numbered where they have no numbers', () => {
    const add = (protocol: PhotoMode, changes?: Partial<CapturedModule>) =>
      modules().addCapturedModule(createModule('m', { protocol, ...changes }));
    add('SUFFICIENT');
    add('INSUFFICIENT');
    add('HORIZONTAL');
    add('HORIZONTAL');
    add('SUFFICIENT');
    add('SUFFICIENT', { displayIndex: 9, moduleIndex: 8 });
    expect(getNumbers()).toEqual([
      [1, 1],
      [2, 2],
      [3, undefined],
      [4, undefined],
      [5, 3],
      [9, 8],
    ]);
  });

  test('a stitched module grows photo by photo and closes into the list', () => {
    modules().finishInsufficientDistanceModule([{ uri: 'x' }]);
    modules().addInsufficientDistancePhoto(createModule('a', { photos: [] }));
    expect(modules().currentModule).toBeNull();
    modules().addInsufficientDistancePhoto(createModule('a'));
    modules().addInsufficientDistancePhoto(createModule('a'));
    modules().addInsufficientDistancePhoto(createModule('b'));
    expect(modules().currentModule).toMatchObject({
      id: 'a',
      photos: [{ uri: 'a.jpg' }, { uri: 'b.jpg' }],
    });

    modules().finishInsufficientDistanceModule([]);
    expect(modules().currentModule).not.toBeNull();
    modules().finishInsufficientDistanceModule([{ uri: 'final' }]);
    expect(modules()).toMatchObject({
      currentModule: null,
      cameraPhotoModules: [
        { id: 'a', photos: [{ uri: 'final' }], displayIndex: 1, moduleIndex: 1 },
      ],
    });
    const added = 'insufficient-distance photo added: ';
    expect(getLines()).toEqual(
      [
        `${added}a`,
        `${added}a`,
        `${added}a`,
        `${added}b`,
        'insufficient-distance module finished: a',
      ].map((message) => `[IR_ZUSTAND] - [ModuleStore] - ${message}`),
    );
  });

  test('are copied, so that neither side changes the other', () => {
    const module = createModule('a');
    useCameraPreviewStore.getState().setCameraPreview(module);
    modules().setCurrentModule(module);
    modules().setCameraPhotoModules([module]);
    modules().addCapturedModule(module);
    module.photos[0].uri = 'changed';
    const kept = [
      useCameraPreviewStore.getState().cameraPreview,
      modules().currentModule,
      ...modules().cameraPhotoModules,
    ];
    expect(kept.map((copy) => copy?.photos[0].uri)).toEqual(Array(4).fill('a.jpg'));
    expect(module.displayIndex).toBeUndefined();
  });
});

test('the launch parameters are logged without the API key', () => {
  const params = {
    formId: 7,
    configs: '{"apiKey":"K-123"}',
    configsParsed: { apiKey: 'K-123', locale: 'pt-BR' },
  } as unknown as IRParams;
  useSessionStore.getState().setIrParams(params);
  expect(useSessionStore.getState().irParams).toBe(params);
  expect(getLines().join()).toContain('pt-BR');
  expect(getLines().join()).not.toContain('K-123');
});

test('the survey uid is made once, until image recognition closes', () => {
  const uid = createOrReturnSurveyUid();
  expect(createOrReturnSurveyUid()).toBe(uid);
  expect(getLines()).toEqual([
    `[IR_ZUSTAND] - [SurveyStore] - currentSurveyUid has been set to: ${uid}`,
    `[IR_SYNC] - [INFO] - Generated surveyUid: ${uid}`,
  ]);
  clearZustandStore();
  expect(useSurveyStore.getState().currentSurveyUid).toBeNull();
});

test('one subscription that fails to end keeps none of the others', () => {
  const ended: string[] = [];
  const { addSubscription, clearSubscriptions } = useSyncStore.getState();
  addSubscription({ unsubscribe: () => ended.push('a') });
  addSubscription({
    unsubscribe: () => {
      throw new Error('closed');
    },
  });
  addSubscription({ unsubscribe: () => ended.push('c') });
  clearSubscriptions();

  expect(ended).toEqual(['a', 'c']);
  expect(useSyncStore.getState().activeSubscriptions).toEqual([]);
  expect(getLines().slice(2)).toEqual([
    '[IR_SYNC] - [SyncStore] - Subscription added (count: 3)',
    '[IR_INFRA] - [ERROR] - Error while clearing active subscriptions: closed',
  ]);
});

test('closing image recognition resets the stores in their order', () => {
  clearZustandStore();
  expect(
    getLines().map((line) =>
      line
        .match(/\[(\w+)\] - \[(\w+)\]/)
        ?.slice(1)
        .join(' '),
    ),
  ).toEqual([
    'IR_FINISH_SURVEY CameraStore',
    'IR_FINISH_SURVEY CameraPreviewStore',
    'IR_ZUSTAND CaptureSettingsStore',
    'IR_ZUSTAND DeviceStore',
    'IR_SYNC SyncStore',
    'IR_ZUSTAND SurveyStore',
    'IR_ZUSTAND PhotoValidationStore',
    'IR_ZUSTAND ModuleStore',
    'IR_ZUSTAND SessionStore',
    'IR_ZUSTAND ForegroundSyncStore',
  ]);
});
