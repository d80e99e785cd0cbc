import { AxiosError, AxiosHeaders } from 'axios';
import { safeJsonParse, safeJsonStringify } from '@/platform/json';

const minify = (value: unknown) => safeJsonStringify(value, { minify: true });

test('writes what plain JSON refuses or leaves out', () => {
  const shared = { id: 1 };
  const cyclic: Record<string, unknown> = { first: shared, second: shared, count: 5n };
  cyclic.inner = { list: [cyclic] };
  expect(minify(cyclic)).toBe(
    '{"first":{"id":1},"second":{"id":1},"count":"5","inner":{"list":["[Circular]"]}}',
  );
  expect(minify(undefined)).toBe('null');
  const unreadable = {
    get broken() {
      throw new Error('gone');
    },
  };
  expect(minify(unreadable)).toContain('gone');
});

test('writes an error with its message, at any depth, but not the request behind it', () => {
  const headers = new AxiosHeaders({ Authorization: 'Bearer secret' });
  const text = minify({ error: new AxiosError('Network Error', 'ERR_NETWORK', { headers }) });
  expect(JSON.parse(text)).toEqual({
    error: { name: 'AxiosError', message: 'Network Error', stack: expect.any(String) },
  });
});

test('parses JSON and gives nothing for any other text', () => {
  expect(safeJsonParse(safeJsonStringify({ a: [1, null] }))).toEqual({ a: [1, null] });
  expect(safeJsonParse('{bad')).toBeUndefined();
});
