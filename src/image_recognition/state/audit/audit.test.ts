import { testHost } from '@demo/host/testHost';
import { audit } from '@/image_recognition/state/audit/audit';
import {
  auditImageRecognitionBridge,
  auditRemovePhotosError,
  auditSurveySyncErrorMessage,
  logAudit,
} from '@/image_recognition/state/audit/logAudit';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { stringifyForLog } from '@/image_recognition/state/audit/stringifyForLog';
import {
  irBackgroundTraceId,
  irForegroundTraceId,
} from '@/image_recognition/state/signals/sessionSignals';

const { IR_BRIDGE, IR_MODULE_SYNC } = LoggerModules;
const getCalls = () => testHost.calls.map(({ operation, args }) => [operation, ...args]);

beforeEach(() => {
  irBackgroundTraceId.set('ir-b');
  irForegroundTraceId.set('ir-f');
});

test.each([
  [{ modules: IR_MODULE_SYNC, message: 'a' }, '[ir-b] [IR_SYNC_SURVEY] - a'],
  [{ modules: [IR_BRIDGE], message: 'a' }, '[ir-b] [IR_BRIDGE] - a'],
  [
    { modules: [IR_BRIDGE, IR_MODULE_SYNC], message: 'a' },
    '[ir-b] [IR_BRIDGE] [IR_SYNC_SURVEY] - a',
  ],
  [{ modules: [], message: 'a', isError: true }, '[ir-b]  - [ERROR] - a'],
  [
    { modules: IR_BRIDGE, message: 'a', isError: true, isInfo: true, traceContext: 'foreground' },
    '[ir-f] [IR_BRIDGE] - [INFO] - [ERROR] - a',
  ],
] as const)('%j gives %j', (request, line) => {
  audit(request as Parameters<typeof audit>[0]);
  expect(getCalls()).toEqual([['audit', line, 'IMAGE_RECOGNITION']]);
});

test('the older writer', () => {
  logAudit(IR_BRIDGE, 'a');
  auditImageRecognitionBridge({ result: { key: 'k' }, apiKey: 'K-123' });
  auditSurveySyncErrorMessage('b');
  auditRemovePhotosError('/photos', new Error('locked'));

  expect(getCalls()).toEqual([
    ['audit', '[ir-b] [IR_BRIDGE] a', 'IMAGE_RECOGNITION'],
    [
      'audit',
      expect.stringMatching(/^\[ir-b\] \[IR_BRIDGE\] {\s+"result": {\s+"key": "k"\s+}\s+}$/),
      'IMAGE_RECOGNITION',
    ],
    ['logErrorMessage', '[ir-b] [IR_SYNC_SURVEY] - [ERROR] - b', 'IMAGE_RECOGNITION'],
    [
      'logErrorMessage',
      '[ir-b] [IR_REMOVE_ALL_PHOTOS] - [ERROR] - path: /photos - error: Error: locked',
      'IMAGE_RECOGNITION',
    ],
  ]);
});

test('without a trace id the line has no prefix, and a warning goes first', () => {
  irBackgroundTraceId.set(null);
  audit({ modules: IR_BRIDGE, message: 'a' });
  expect(getCalls().map(([, line]) => line)).toEqual([
    '[IR_TRACE_ID]  - ERROR - Warning: traceId is empty for context=auto-detect',
    '[IR_BRIDGE] - a',
  ]);
});

test('never fails', () => {
  testHost.set('Logger', 'audit', new Error('no log'));
  expect(() => audit({ modules: IR_BRIDGE, message: 'a' })).not.toThrow();
});

test('no record takes the API key into a log', () => {
  const record = {
    configs: '{"apiKey":"K-123"}',
    list: [{ configsParsed: { apiKey: 'K-123', locale: 'pt-BR' } }],
  };
  expect(JSON.parse(stringifyForLog(record))).toEqual({
    list: [{ configsParsed: { locale: 'pt-BR' } }],
  });
  expect(stringifyForLog({ a: [1], apiKey: 'K-123' }, { minify: true })).toBe('{"a":[1]}');
  expect(stringifyForLog(undefined)).toBe('null');
});
