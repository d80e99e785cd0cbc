import { testHost } from '@demo/host/testHost';
import { configureSettings } from '@/platform/settings';
import {
  BooleanConfig,
  type Flag,
  NumberConfig,
  StringConfig,
  UserListConfig,
  VersionConfig,
} from '@/services/flags/Flag';
import { DRUMA_LAST_VISIT_INFORMATION_URL } from '@/services/flags/flags';

const onByDefault = new BooleanConfig({ key: 'on', defaultValue: true });
const text = new StringConfig({ key: 'text', defaultValue: '[]' });
const number = new NumberConfig({ key: 'number', defaultValue: 85 });
const version = new VersionConfig({ key: 'version', defaultValue: 5 }, 3);
const users = new UserListConfig({ key: 'users', defaultValue: '34' });

test.each<[Flag<unknown>, string | null, unknown]>([
  [onByDefault, 'true', true],
  [onByDefault, 'false', false],
  [onByDefault, 'TRUE', false],
  [onByDefault, '', true],
  [onByDefault, null, true],
  [text, '[1]', '[1]'],
  [text, '', ''],
  [text, null, '[]'],
  [number, '90', 90],
  [number, '', 0],
  [number, 'high', 85],
  [number, null, 85],
  [version, '0', true],
  [version, '2', false],
  [version, '3', true],
  [version, 'new', true],
  [version, null, true],
  [users, '12,34', true],
  [users, '12, 34', false],
  [users, '134', false],
  [users, 'true', true],
  [users, '', false],
  [users, null, true],
])('%j reads %j as %j', async (flag, value, expected) => {
  testHost.set('FeatureToggle', 'getValue', value);
  expect(await flag.parse()).toBe(expected);
});

test('every read asks the host again', async () => {
  testHost.set('FeatureToggle', 'getValue', 'false');
  expect(await onByDefault.parse()).toBe(false);
  testHost.set('FeatureToggle', 'getValue', 'true');
  expect(await onByDefault.parse()).toBe(true);
  expect(testHost.calls.map(({ args }) => args)).toEqual([['on'], ['on']]);
});

describe('when the host fails', () => {
  beforeEach(() => testHost.set('FeatureToggle', 'getValue', new Error('no answer')));

  test.each([onByDefault, text, users])('%j fails as well', async (flag) => {
    await expect(flag.parse()).rejects.toThrow('no answer');
  });

  test.each([
    [number, 85],
    [version, true],
  ] as const)('%j says so in the log and keeps its default', async (flag, expected) => {
    expect(await flag.parse()).toBe(expected);
    expect(testHost.calls.filter(({ module }) => module === 'Logger')).toEqual([
      { module: 'Logger', operation: 'audit', args: ['Unable to parse version', 'Feature Toggle'] },
    ]);
  });
});

test('the last-visit address follows the settings of the running host', async () => {
  configureSettings({ lastVisitInformationUrl: 'https://shop.example/mix-webview' });
  expect(await DRUMA_LAST_VISIT_INFORMATION_URL.parse()).toBe('https://shop.example/mix-webview');
});
