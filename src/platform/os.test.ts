import { changeBrowserPhone, type BrowserPhone } from '@/platform/browserPhone';
import { getPlatformConstants, isAndroid, isIOS, isIOS26OrHigher } from '@/platform/os';

test.each<[BrowserPhone['os'], string, boolean]>([
  ['ios', '26.0.1', true],
  ['ios', '18.5', false],
  ['ios', '', false],
  ['android', '34', false],
])('%s %s: iOS 26 or higher is %s', (os, osVersion, expected) => {
  changeBrowserPhone({ os, osVersion });
  expect(isIOS26OrHigher()).toBe(expected);
  expect([isIOS(), isAndroid()]).toEqual([os === 'ios', os === 'android']);
});

test('the phone is described in texts, whatever it leaves out', () => {
  changeBrowserPhone({ os: 'android', osVersion: '34' });
  expect(getPlatformConstants()).toEqual({
    brand: 'unknown',
    manufacturer: 'unknown',
    model: 'unknown',
    release: 'unknown',
    version: '34',
  });
  changeBrowserPhone({ os: 'ios', osVersion: '26.0.1' });
  expect(getPlatformConstants()).toEqual({
    brand: 'Apple',
    manufacturer: 'Apple',
    model: 'iOS',
    release: 'unknown',
    version: '26.0.1',
  });
});
