type Scale = typeof import('@/image_recognition/components/screenScale');

/** Loads the scale as an app does that starts on a screen of this size and is turned afterwards. */
function startOn(width: number, height: number): Scale {
  jest.resetModules();
  const { Dimensions } = jest.requireActual<typeof import('react-native')>('react-native');
  const resize = (window: object) =>
    Dimensions.set({ window: { scale: 2, fontScale: 1, ...window } });
  resize({ width, height });
  const scale = jest.requireActual<Scale>('@/image_recognition/components/screenScale');
  resize({ width: height, height: width });
  return scale;
}

test('sizes follow the screen that the app started on', () => {
  const scale = startOn(750, 812);
  expect([
    scale.horizontalScale(16),
    scale.verticalScale(10),
    scale.verticalScale(10, 'width'),
    scale.defaultScale(10),
    scale.normalize(10, 'height'),
    scale.fontScale(16),
    scale.fontScale(16, 1),
  ]).toEqual([32, 10, 20, 10, 10, 24, 32]);
});

test('percentages are numbers or texts, rounded to the pixel or down to the point', () => {
  const scale = startOn(400, 801);
  expect(['-75%', '90', 90, 33.3].map(scale.widthPercentageToDP)).toEqual([-300, 360, 360, 133]);
  expect(['50%', '0.1%'].map(scale.heightPercentageToDP)).toEqual([400.5, 1]);
  expect(scale.widthPercentageToViewPortRelative('33.3')).toBe(133);
  expect(scale.heightPercentageToViewPortRelative('-9.5%')).toBe(-77);
});
