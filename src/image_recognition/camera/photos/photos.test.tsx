import { act, render, screen } from '@testing-library/react-native';
import { Image as ExpoImage } from 'expo-image';
import { AppState, Image } from 'react-native';
import '@/i18n/i18n';
import { getStackProportion } from '@/image_recognition/camera/photos/getStackProportion';
import { PhotoPreviewer } from '@/image_recognition/camera/photos/PhotoPreviewer';
import { zoomAround, type ZoomTransform } from '@/image_recognition/camera/photos/zoomAround';

const show = (photos: string[], props?: Partial<Parameters<typeof PhotoPreviewer>[0]>) => {
  render(<PhotoPreviewer photos={photos} {...props} />);
  const stack = screen.queryByTestId('three-photo-layout-container');
  if (stack) {
    act(() => stack.props.onLayout({ nativeEvent: { layout: { width: 300, height: 800 } } }));
  }
  return {
    layouts: [
      'one-photo-layout-image',
      'two-photo-layout-container',
      'three-photo-layout-container',
    ]
      .filter((id) => screen.queryByTestId(id))
      .map((id) => id.split('-')[0]),
    photos: screen.queryAllByTestId(/^image-item/).map(({ props }) => props.source[0]?.uri),
    labels: screen.queryAllByText(/^Photo \d/).map(({ props }) => props.children),
  };
};

beforeEach(() => {
  jest
    .spyOn(Image, 'getSize')
    .mockImplementation(((uri, answer) =>
      uri === 'broken' ? undefined : answer?.(4000, 3000)) as typeof Image.getSize);
});

test.each([
  [['a'], ['one'], [], []],
  [['a', 'b'], ['two'], ['a', 'b'], ['Photo 1', 'Photo 2']],
  [['a', 'b', 'c'], ['three'], ['a', 'b', 'c'], ['Photo 1', 'Photo 2', 'Photo 3']],
  [['a', 'b', 'c', 'd'], ['three'], ['a', 'b', 'c'], ['Photo 1', 'Photo 2', 'Photo 3']],
  [['a', 'broken'], ['two'], ['a', 'broken'], ['Photo 1', 'Photo 2']],
  [[], ['three'], [], []],
])('%j: layout %j', (photos, layouts, shown, labels) => {
  expect(show(photos)).toEqual({ layouts, photos: shown, labels });
});

test('the numbers can be left out, and only a single photo is fitted as asked', () => {
  const options = { displayOverlay: false, resizeMode: 'stretch' } as const;
  expect(show(['a', 'b'], options).labels).toEqual([]);
  expect(screen.getByTestId('image-item-fast-image-0').props.contentFit).toBe('contain');
  screen.unmount();
  show(['a'], options);
  expect(screen.getByTestId('one-photo-layout-image').props.contentFit).toBe('fill');
});

test('a previewer gives up the decoded pictures when the phone runs short of memory', () => {
  const remove = jest.fn();
  const listen = jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove } as never);
  const clear = jest.spyOn(ExpoImage, 'clearMemoryCache').mockResolvedValue(true);
  show(['a']);
  const [, warn] = listen.mock.calls.find(([event]) => event === 'memoryWarning')!;
  warn('active');
  expect(clear).toHaveBeenCalledTimes(1);
  screen.unmount();
  expect(remove).toHaveBeenCalled();
});

test.each([
  [360, 800, 1],
  [360, 688.5, 1],
  [360, 344.25, 0.5],
  [0, 0, 0],
])('three photos in a box of %d × %d shrink to %d', (width, height, proportion) => {
  expect(getStackProportion({ width, height })).toBeCloseTo(proportion);
});

test('what lies under the fingers stays there, and the edges stay outside the box', () => {
  const toPoint = ([x, y]: number[]) => ({ x, y });
  const zoom = (start: ZoomTransform, scale: number, from: number[], to = from) => {
    const fingers = { from: toPoint(from), to: toPoint(to) };
    const { x, y } = zoomAround(start, scale, fingers, { width: 300, height: 600 });
    return [x + 0, y + 0];
  };
  const atRest = { scale: 1, x: 0, y: 0 };
  expect(zoom(atRest, 2, [150, 300])).toEqual([0, 0]);
  expect(zoom(atRest, 2, [0, 600])).toEqual([150, -300]);
  expect(zoom(atRest, 2, [150, 300], [170, 290])).toEqual([20, -10]);
  expect(zoom(atRest, 2, [150, 300], [300, 0])).toEqual([150, -300]);
  expect(zoom({ scale: 2, x: 150, y: -300 }, 1, [10, 10])).toEqual([0, 0]);
});
