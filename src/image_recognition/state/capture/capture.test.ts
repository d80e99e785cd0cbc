import {
  changeCameraProtocolUseCase,
  confirmThirdPhotoUseCase,
} from '@/image_recognition/state/capture/captureDialogs';
import { clearSignalsStoreUseCase } from '@/image_recognition/state/capture/clearSignalsStoreUseCase';
import {
  getNextFreezerIndex,
  storeCurrentFreezerModule,
} from '@/image_recognition/state/capture/freezerModules';
import { getNextModuleIndex } from '@/image_recognition/state/capture/getNextModuleIndex';
import { storeIrParams } from '@/image_recognition/state/capture/sessionSetters';
import {
  storeInsufficientDistanceModulePhoto,
  storeSufficientDistanceModule,
} from '@/image_recognition/state/capture/shelfModules';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import type { IRParams } from '@/image_recognition/state/records/IRParams';
import * as camera from '@/image_recognition/state/signals/cameraSignals';
import type { Signal } from '@/services/createSignal';
import * as session from '@/image_recognition/state/signals/sessionSignals';
import { useCameraPreviewStore } from '@/image_recognition/state/stores/useCameraPreviewStore';

const { cameraPhotoModules, currentModule, keepCurrentFreezerModule, lastFreezerIndex } = session;

const createModule = (changes?: Partial<CapturedModule>): CapturedModule => ({
  id: 'm',
  protocol: 'SUFFICIENT',
  displayType: 'SHELF',
  photos: [{ uri: 'a.jpg', landscape: 'LEFT', width: 4000 }],
  validationStatus: 'NOT_PROCESSED',
  tags: ['PROTOCOL_DISTANCE'],
  ...changes,
});

beforeEach(() => {
  jest.useFakeTimers();
  clearSignalsStoreUseCase();
  jest.runAllTimers();
});
afterEach(() => jest.useRealTimers());

describe('chest freezers', () => {
  const photograph = (keepFreezer: boolean) => {
    keepCurrentFreezerModule.set(keepFreezer);
    currentModule.set(createModule({ protocol: 'HORIZONTAL' }));
    const announced = getNextFreezerIndex();
    storeCurrentFreezerModule();
    jest.runAllTimers();
    expect(cameraPhotoModules.get().at(-1)?.freezerIndex).toBe(announced);
  };
  const getNumbers = () =>
    cameraPhotoModules.get().map((module) => [module.freezerIndex, module.freezerPhotoIndex]);

  test('photo; "same freezer"; photo; "new freezer"; photo', () => {
    photograph(false);
    expect([currentModule.get(), session.isVisibleFreezerCameraDialog.get()]).toEqual([null, true]);
    photograph(true);
    photograph(false);
    expect(getNumbers()).toEqual([
      [1, 1],
      [1, 2],
      [2, 1],
    ]);
    expect(lastFreezerIndex.get()).toBe(3);
  });

  test('a photo for a freezer that is gone opens a new one', () => {
    photograph(true);
    expect(getNumbers()).toEqual([[1, 1]]);
  });

  test('a new freezer never takes the number of one that came back after a restart', () => {
    cameraPhotoModules.set([
      createModule({ protocol: 'HORIZONTAL', freezerIndex: 2, freezerPhotoIndex: 1 }),
      createModule({ protocol: 'HORIZONTAL', freezerIndex: 1, freezerPhotoIndex: 1 }),
    ]);
    photograph(false);
    expect(getNumbers().at(-1)).toEqual([3, 1]);
  });
});

describe('shelf modules', () => {
  test('are numbered without the freezers', () => {
    const freezer = createModule({ protocol: 'HORIZONTAL' });
    cameraPhotoModules.set([createModule(), freezer, freezer, createModule(), freezer]);
    expect(getNextModuleIndex()).toBe(3);

    storeSufficientDistanceModule();
    expect(cameraPhotoModules.get()).toHaveLength(5);
    const module = createModule();
    currentModule.set(module);
    storeSufficientDistanceModule();
    expect(cameraPhotoModules.get()[5]).toBe(module);
    expect(module.moduleIndex).toBe(3);
  });

  test('a stitched module takes each photo once', () => {
    const confirm = (uri: string) => {
      const preview = createModule({ id: uri, protocol: 'INSUFFICIENT', photos: [{ uri }] });
      useCameraPreviewStore.getState().setCameraPreview(preview);
      return storeInsufficientDistanceModulePhoto();
    };
    expect(storeInsufficientDistanceModulePhoto()).toBe(0);
    expect(currentModule.get()).toBeNull();

    expect(['a', 'a', 'b'].map(confirm)).toEqual([1, 1, 2]);
    expect(confirm('c')).toBe(3);
    expect(useCameraPreviewStore.getState().cameraPreview).toBeNull();
    expect(currentModule.get()).toMatchObject({
      protocol: 'INSUFFICIENT',
      displayType: 'SHELF',
      tags: ['PROTOCOL_DISTANCE'],
      photos: [{ uri: 'a' }, { uri: 'b' }, { uri: 'c' }],
    });
    expect(currentModule.get()?.id).not.toBe('a');
  });
});

test('after a change of the protocol the screens follow one change at a time', () => {
  const watched = [
    session.isVisibleDiscardPhotoDialog,
    session.userHasConfirmedDiscardPhoto,
    session.userHasChangedPhotoMode,
    session.hasClosedThirdPhotoDialog,
  ];
  confirmThirdPhotoUseCase();
  watched.forEach((signal) => signal.set(true));
  changeCameraProtocolUseCase();
  const steps = [0, 1, 1, 1].map((milliseconds) => {
    jest.advanceTimersByTime(milliseconds);
    return watched.map((signal) => signal.get());
  });
  expect(steps).toEqual([
    [false, true, true, true],
    [false, false, true, true],
    [false, false, false, true],
    [false, false, false, false],
  ]);
});

test('a new session clears the old one, and what it stores right after that stays', () => {
  const { defaultZoomMode, ...cameraSignals } = camera;
  const signals = Object.entries({ ...session, ...cameraSignals } as unknown as Record<
    string,
    Signal<unknown>
  >);
  const initial = Object.fromEntries(signals.map(([name, signal]) => [name, signal.get()]));
  signals.forEach(([, signal]) => signal.set('old'));

  clearSignalsStoreUseCase();
  storeIrParams({ formId: 7 } as IRParams);
  expect(cameraPhotoModules.get()).toBe('old');
  jest.runAllTimers();

  const kept = signals.filter(([, signal]) => signal.get() === 'old').map(([name]) => name);
  expect(kept.sort()).toEqual([
    'currentPhotoMode',
    'irBackgroundTraceId',
    'irForegroundTraceId',
    'isTutorialIRCameraEnabled',
    'sensorOrientation',
    'shouldUseUltraWideCamera',
    'usersAllowedUseUltraWideCamera',
  ]);
  expect(session.irParams.get()).toEqual({ formId: 7 });
  for (const [name, signal] of signals) {
    if (!kept.includes(name) && name !== 'irParams') expect(signal.get()).toEqual(initial[name]);
    signal.set(initial[name]);
  }
});
