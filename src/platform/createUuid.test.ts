import { createUuid } from './createUuid';

test('gives a different version 4 UUID each time', () => {
  const ids = Array.from({ length: 50 }, createUuid);
  expect(new Set(ids).size).toBe(50);
  for (const id of ids) {
    expect(id).toMatch(/^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  }
});
