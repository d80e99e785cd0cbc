import { configureParams } from '@/image_recognition/state/records/configureParams';
import { getTenant, getTenantUrl } from '@/image_recognition/state/records/getTenant';
import { removeInvalidFieldsWithSummaryLog } from '@/image_recognition/state/records/removeInvalidFieldsWithSummaryLog';
import { measureTime } from '@/image_recognition/state/foreground/measureTime';

test('a tenant has a host under the domain', () => {
  expect(getTenant('  acme  ')).toBe('acme.mirvo.example');
  expect(getTenantUrl('acme')).toBe('https://acme.mirvo.example');
});

test.each(['', '  ', undefined, null, 7])('%j names no tenant', (name) => {
  expect(() => getTenantUrl(name)).toThrow(
    'Invalid tenant name. The tenant name must be a non-empty string.',
  );
});

test.each([
  [null, { groupId: 0 }],
  [
    { groupId: null, a: 1 },
    { groupId: 0, a: 1 },
  ],
  [{ groupId: 5 }, { groupId: 5 }],
  [{ groupId: '' }, { groupId: '' }],
])('defaults fill %j', (params, configured) => {
  expect(configureParams(params, { groupId: 0 })).toEqual(configured);
});

test('empty fields go and are reported once', () => {
  const report = jest.fn();
  const record = { a: 0, b: undefined, c: '', d: null, e: false };
  const kept = removeInvalidFieldsWithSummaryLog(record, report);
  expect(Object.entries(kept)).toEqual(Object.entries({ a: 0, c: '', e: false }));
  expect(report.mock.calls).toEqual([[['b', 'd']]]);

  removeInvalidFieldsWithSummaryLog(kept, report);
  expect(report).toHaveBeenCalledTimes(1);
});

test('an operation is timed', async () => {
  jest.useFakeTimers({ now: 1000 });
  const operation = async () => {
    jest.setSystemTime(1250);
    return 'done';
  };
  expect(await measureTime(operation)).toEqual({ result: 'done', durationMs: 250 });
  jest.useRealTimers();
});
