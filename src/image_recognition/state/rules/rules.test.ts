import { testHost } from '@demo/host/testHost';
import { buildModuleTags } from '@/image_recognition/state/rules/buildModuleTags';
import { canUseUltraWideCamera } from '@/image_recognition/state/rules/cameraRules';
import { isCurrentUserInList } from '@/image_recognition/state/rules/isCurrentUserInList';
import type { IRParams } from '@/image_recognition/state/records/IRParams';
import {
  shouldUseUltraWideCamera,
  usersAllowedUseUltraWideCamera,
} from '@/image_recognition/state/signals/cameraSignals';
import { irParams } from '@/image_recognition/state/signals/sessionSignals';
import { useCameraStore } from '@/image_recognition/state/stores/useCameraStore';

const setUser = (userId?: number) => irParams.set({ userId } as IRParams);

test.each([
  [' 12 ;;34', 34, true],
  [' 12 ;;34', 12, true],
  [' 12 ;;34', 3, false],
  ['34', undefined, false],
  ['', 34, false],
  [null, 34, false],
  [34 as never, 34, false],
])('the user list %j names user %j: %j', (users, userId, expected) => {
  setUser(userId);
  expect(isCurrentUserInList(users)).toBe(expected);
  expect(testHost.calls.some(({ args }) => String(args[0]).includes('Error parsing user'))).toBe(
    typeof users === 'number',
  );
});

test('each of flag, access profile and user list opens the ultra-wide lens', () => {
  setUser(34);
  const { setIsUltraWideCameraAccessProfileEnabled } = useCameraStore.getState();
  const set = (flag: boolean, isInProfile: boolean, users: string) => {
    shouldUseUltraWideCamera.set(flag);
    setIsUltraWideCameraAccessProfileEnabled(isInProfile);
    usersAllowedUseUltraWideCamera.set(users);
    return canUseUltraWideCamera();
  };
  expect([
    set(false, false, '3'),
    set(true, false, ''),
    set(false, true, ''),
    set(false, false, '34'),
  ]).toEqual([false, true, true, true]);
});

test('a module’s tags name its lens and its protocol, as far as they are known', () => {
  expect(buildModuleTags(0.5, 'HORIZONTAL')).toEqual(['LENS_ULTRAWIDE', 'PROTOCOL_FREEZER']);
  expect(buildModuleTags(1, 'INSUFFICIENT')).toEqual(['LENS_NORMAL', 'PROTOCOL_NO_DISTANCE']);
  expect(buildModuleTags(undefined, 'SUFFICIENT')).toEqual(['PROTOCOL_DISTANCE']);
  expect(buildModuleTags(undefined, undefined)).toEqual([]);
});
