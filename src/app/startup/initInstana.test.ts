import { testHost } from '@demo/host/testHost';
import { changeBrowserPhone } from '@/platform/browserPhone';
import { configureSettings, settings } from '@/platform/settings';
import { initInstana } from './initInstana';

let mockDevMode = false;
jest.mock('@/services/isDevMode', () => ({
  get isDevMode() {
    return mockDevMode;
  },
}));

test.each([
  ['android', false, 'key-1'],
  ['android', true, 'key-2'],
  ['ios', false, 'key-3'],
  ['ios', true, 'key-4'],
] as const)('%s, development build %s: %s', (os, isDevMode, key) => {
  mockDevMode = isDevMode;
  changeBrowserPhone({ os });
  configureSettings({
    monitoringKeys: {
      android: 'key-1',
      androidDevelopment: 'key-2',
      ios: 'key-3',
      iosDevelopment: 'key-4',
    },
  });

  initInstana();

  expect(testHost.calls.map(({ args }) => args)).toEqual([
    [key, settings.monitoringUrl, expect.objectContaining({ usiRefreshTimeIntervalInHrs: -1 })],
  ]);
});
