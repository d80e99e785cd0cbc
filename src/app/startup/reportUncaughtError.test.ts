import { testHost } from '@demo/host/testHost';
import { crashReporting } from '@/platform/monitoring/crashReporting';
import { reportUncaughtError } from './reportUncaughtError';

const cyclic: Record<string, unknown> = { code: 7 };
cyclic.self = cyclic;

test.each<[string, unknown, boolean | undefined, string, string]>([
  ['an error', new TypeError('no such shop'), true, 'no such shop', 'true'],
  ['a text', 'no such shop', false, 'no such shop', 'false'],
  ['a record', { code: 7 }, undefined, '{"code":7}', 'false'],
  ['a cyclic record', cyclic, undefined, '{"code":7,"self":"[Circular]"}', 'false'],
  ['nothing', undefined, undefined, 'null', 'false'],
])('%s reaches crash reporting and the host', (_, thrown, isFatal, message, attribute) => {
  const setAttribute = jest.spyOn(crashReporting, 'setAttribute');
  const recordError = jest.spyOn(crashReporting, 'recordError');

  reportUncaughtError(thrown, isFatal);

  expect(setAttribute).toHaveBeenLastCalledWith('isFatal', attribute);
  const error = recordError.mock.lastCall?.[0] as Error;
  expect(error.message).toBe(message);
  expect(testHost.calls).toEqual([
    {
      module: 'CrashLyticsReporterModule',
      operation: 'reportError',
      args: [{ message, stack: error.stack, name: error.name, isFatal }],
    },
  ]);
});
