import { render, screen } from '@testing-library/react-native';
import { Circle, Path, Rect, Svg } from 'react-native-svg';
import * as Icons from '@/ui/icons/ImageRecognitionIconsIndex';
import { SvgIcon } from '@/ui/icons/SvgIcon';

const surface = () => screen.UNSAFE_getByType(Svg).props;
const paths = () => screen.UNSAFE_getAllByType(Path).map(({ props }) => props);

test.each([
  { Icon: Icons.CloseCircle, width: 25, height: 24, viewBox: '0 0 20 21', color: '#000' },
  {
    Icon: Icons.NoConnectionOutline,
    width: 24,
    height: 24,
    viewBox: '0 0 36 31',
    color: '#000000',
  },
  { Icon: Icons.Sun, width: 11, height: 11, color: '#FFFF00', testID: 'sun-icon' },
  { Icon: Icons.SortIcon, width: 16, height: 16, color: '#4693F8', testID: 'rn-sort-icon' },
  { Icon: Icons.AngleIcon, width: 20, height: 18, color: '#FCCE48', testID: 'angle-icon' },
  { Icon: Icons.MoveIcon, width: 20, height: 20, color: '#2B3675', testID: 'move-icon' },
  { Icon: Icons.EyeIcon, color: 'black' },
])('an icon without properties takes its own size, colour and identifier: %#', (expected) => {
  const { Icon, color, ...frame } = expected;
  render(<Icon />);
  expect(surface()).toMatchObject(frame);
  expect(paths()).toEqual([expect.objectContaining({ fill: color })]);
});

test('an icon takes size, colour, identifier and style from its caller', () => {
  render(
    <SvgIcon.ChevronLeft width={18} height={20} color="red" testID="back" style={{ top: 1 }} />,
  );
  expect(surface()).toMatchObject({ width: 18, height: 20, testID: 'back', style: { top: 1 } });
  expect(paths()[0]).toMatchObject({ stroke: 'red', strokeLinecap: 'round', strokeWidth: 2 });
});

test.each([
  { colors: undefined, circle: 'white', camera: 'black' },
  { colors: { camera: 'white', circle: 'transparent' }, circle: 'transparent', camera: 'white' },
])('the shutter button colours disc, ring and camera: $colors', ({ colors, circle, camera }) => {
  render(<Icons.CameraButtonIcon colors={colors} />);
  const [disc, ring] = screen.UNSAFE_getAllByType(Circle).map(({ props }) => props);
  expect(disc).toMatchObject({ fill: circle, testID: 'camera-circle' });
  expect(ring).toMatchObject({ stroke: circle, testID: 'camera-stroke' });
  expect(paths()[0].fill).toBe(camera);
});

test.each([
  { name: 'cellular', icon: <Icons.CellularWarning color="red" />, signal: { fill: 'red' } },
  {
    name: 'internet',
    icon: <Icons.InternetWarning strokeColor="red" />,
    signal: { stroke: 'red' },
  },
])('a colour reaches the $name signal, not the warning badge', ({ icon, signal }) => {
  render(icon);
  expect(paths()).toEqual([
    expect.objectContaining(signal),
    expect.objectContaining({ fill: '#000' }),
  ]);
  expect(screen.UNSAFE_getByType(Circle).props.fill).toBe('#FCCE48');
});

test('the warning triangle carries the identifier, not its surface', () => {
  render(<Icons.Warning />);
  expect(surface().testID).toBeUndefined();
  expect(paths()[0].testID).toBe('warning-icon');
});

test('the square behind the dots counts its size in units of the view box', () => {
  render(<Icons.DotsVertical width={20} height={20} color="red" />);
  expect(surface().viewBox).toBe('0 0 40 40');
  expect(screen.UNSAFE_getByType(Rect).props).toMatchObject({ width: 20, height: 20 });
});

test('the two colours of the Perfect Store star come from its caller', () => {
  render(<Icons.PerfectStoreStar colors={{ body: 'navy', star: 'gold' }} />);
  expect(paths().map(({ fill }) => fill)).toEqual(['navy', 'gold']);
});
