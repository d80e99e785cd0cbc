import { act, renderHook } from '@testing-library/react-native';
import { files } from '@/platform/files/files';
import { useImageUri } from '@/platform/pictures/useImageUri';

beforeAll(() => Object.assign(globalThis, { document: {} }));
afterAll(() => Reflect.deleteProperty(globalThis, 'document'));

test('an image view gets a photo when it is opened, and never that of another path', async () => {
  const openings: Record<string, (uri: string) => void> = {};
  jest
    .spyOn(files, 'getUri')
    .mockImplementation((path) => new Promise((open) => (openings[path] = open)));
  const { result, rerender } = renderHook(useImageUri, { initialProps: 'file:///cache/1.jpg' });
  expect(result.current).toBeUndefined();
  await act(async () => openings['file:///cache/1.jpg']('blob:1'));
  expect(result.current).toBe('blob:1');

  rerender('/documents/2.jpg');
  rerender('/documents/3.jpg');
  await act(async () => openings['/documents/3.jpg']('blob:3'));
  await act(async () => openings['/documents/2.jpg']('blob:2'));
  expect(result.current).toBe('blob:3');

  rerender('https://media/4.jpg');
  expect(result.current).toBe('https://media/4.jpg');
});
