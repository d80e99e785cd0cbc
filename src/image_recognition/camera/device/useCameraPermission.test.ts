import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { useCameraPermission } from '@/image_recognition/camera/device/useCameraPermission';
import { syncAppStateAndAudit } from '@/image_recognition/state/foreground/appState';
import { irBackgroundTraceId } from '@/image_recognition/state/signals/sessionSignals';
import { keyValueStorage } from '@/image_recognition/state/storage/keyValueStorage';
import { MMKVKeys } from '@/image_recognition/state/storage/MMKVKeys';
import { changeBrowserPhone } from '@/platform/browserPhone';
import { camera } from '@/platform/camera/camera';

test.each([
  ['asks again for none that was refused', async () => 'not-determined' as const, 1],
  ['asks for one that it could not ask for', async () => Promise.reject(new Error('busy')), 3],
])('a camera that is returned to %s', async (_rule, answer, requests) => {
  irBackgroundTraceId.set('t');
  keyValueStorage.set(MMKVKeys.IR_MODULE_RUNNING, true);
  syncAppStateAndAudit('active');
  changeBrowserPhone({ cameraPermission: 'not-determined' });
  const request = jest.spyOn(camera, 'requestPermission').mockImplementation(answer);
  request.mockClear();
  const listen = jest.spyOn(AppState, 'addEventListener');

  const { result } = renderHook(useCameraPermission);
  await act(async () => {});
  const comeBack = () => act(async () => listen.mock.lastCall![1]('active'));
  await comeBack();
  await comeBack();
  expect(request).toHaveBeenCalledTimes(requests);
  expect(result.current).toBe('not-determined');
});
