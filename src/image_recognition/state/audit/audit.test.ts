import { testHost } from '@demo/host/testHost';
import { audit } from '@/image_recognition/state/audit/audit';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';

const { IR_BRIDGE, IR_MODULE_SYNC } = LoggerModules;

it.each([
  [{ modules: IR_MODULE_SYNC, message: 'a' }, '[IR_SYNC_SURVEY] - a'],
  [{ modules: [IR_BRIDGE, IR_MODULE_SYNC], message: 'a' }, '[IR_BRIDGE] [IR_SYNC_SURVEY] - a'],
  [{ modules: [], message: 'a', isError: true }, ' - [ERROR] - a'],
  [
    { modules: IR_BRIDGE, message: 'a', isError: true, isInfo: true },
    '[IR_BRIDGE] - [INFO] - [ERROR] - a',
  ],
])('%j gives %j', (request, line) => {
  audit(request);
  expect(testHost.calls).toEqual([
    { module: 'Logger', operation: 'audit', args: [line, 'IMAGE_RECOGNITION'] },
  ]);
});

it('never fails', () => {
  testHost.set('Logger', 'audit', new Error('no log'));
  expect(() => audit({ modules: IR_BRIDGE, message: 'a' })).not.toThrow();
});
