import {
  saveActiveCameraState,
  saveCameraSetting,
  saveCurrentAngleStatus,
  saveCurrentPhotoMode,
} from '@/image_recognition/state/capture/cameraSetters';
import { currentPhotoMode } from '@/image_recognition/state/signals/cameraSignals';
import { useCameraStore } from '@/image_recognition/state/stores/useCameraStore';
import { browserCameras } from '@/platform/camera/browserCameras';

afterEach(() => jest.useRealTimers());

test('the protocol changes with the next tick, the device and its settings at once', () => {
  jest.useFakeTimers();
  saveCurrentPhotoMode('HORIZONTAL');
  expect(currentPhotoMode.get()).toBe('SUFFICIENT');
  jest.runAllTimers();
  expect(currentPhotoMode.get()).toBe('HORIZONTAL');

  const [currentDevice] = browserCameras.wide;
  saveActiveCameraState({ currentDevice, isUltraWideSupported: true });
  saveCameraSetting('flash', 'ON');
  expect(useCameraStore.getState()).toMatchObject({
    activeCameraDevice: currentDevice,
    activeCameraIsUltraWideSupported: true,
    cameraSettings: { flash: { available: true, status: 'ON' } },
  });
});

test('ten angle readings within 100 ms reach the store as the first and the last one', () => {
  jest.useFakeTimers();
  const heard: (number | undefined)[] = [];
  const stop = useCameraStore.subscribe(({ currentAngleStatus }) =>
    heard.push(currentAngleStatus?.rotation),
  );
  for (let rotation = 1; rotation <= 10; rotation++) {
    saveCurrentAngleStatus({ rotation, status: 'BAD' });
    jest.advanceTimersByTime(10);
  }
  expect(heard).toEqual([1]);
  jest.advanceTimersByTime(400);
  expect(heard).toEqual([1, 10]);
  stop();
});
