import { ServiceRegistry } from './ServiceRegistry';

test('keeps the first service of a key and names a missing one', () => {
  const first = async () => {};
  expect(() => ServiceRegistry.getSyncModule()).toThrow('Unable to locate service. 0');

  ServiceRegistry.addSyncModule(first);
  expect(() => ServiceRegistry.addSyncModule(async () => {})).toThrow(
    'Service already registered for that symbol.',
  );
  expect(ServiceRegistry.getSyncModule()).toBe(first);

  ServiceRegistry.clear();
  expect(() => ServiceRegistry.getSyncModule()).toThrow('Unable to locate service. 0');
});
