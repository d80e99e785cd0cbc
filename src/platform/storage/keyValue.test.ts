import { openKeyValueStore } from '@/platform/storage/keyValue';

test('values keep their kind, and stores their own keys', () => {
  const store = openKeyValueStore();
  store.set('text', 'true');
  store.set('flag', false);
  store.set('number', 0);
  expect([store.getString('text'), store.getBoolean('flag'), store.getNumber('number')]).toEqual([
    'true',
    false,
    0,
  ]);
  expect([store.getBoolean('text'), store.getString('absent')]).toEqual([undefined, undefined]);
  expect(openKeyValueStore('other').getString('text')).toBeUndefined();
  expect([store.getAllKeys(), openKeyValueStore('other').getAllKeys()]).toEqual([
    ['text', 'flag', 'number'],
    [],
  ]);

  store.remove('text');
  expect(openKeyValueStore().getString('text')).toBeUndefined();
});

test('a listener hears of the changes in its own store until it is removed', () => {
  const heard: string[] = [];
  const listener = openKeyValueStore().addOnValueChangedListener((key) => heard.push(key));
  openKeyValueStore().set('a', 1);
  openKeyValueStore('other').set('b', 1);
  openKeyValueStore().remove('a');
  listener.remove();
  openKeyValueStore().set('c', 1);
  expect(heard).toEqual(['a', 'a']);
});
