import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Dimensions } from 'react-native';
import { State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { getAnimatedStyle } from 'react-native-reanimated';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { BottomSheetOverlay } from '@/ui/tokens/TokenKitIndex';
import {
  getMaxHeight,
  getSnapHeights,
  type SnapPoint,
} from '@/ui/tokens/components/BottomSheetOverlay/snapHeights';

jest.useFakeTimers();

const metrics = {
  frame: { x: 0, y: 0, width: 360, height: 800 },
  insets: { top: 47, right: 0, bottom: 34, left: 0 },
};
const Overlay = (props: Partial<Parameters<typeof BottomSheetOverlay>[0]>) => (
  <SafeAreaProvider initialMetrics={metrics}>
    <BottomSheetOverlay title="Visit" snapPoints={[300, '90%']} {...props} />
  </SafeAreaProvider>
);
const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const getPanel = () => {
  const { height, transform, opacity } = getAnimatedStyle(screen.getByTestId('bso-panel')) as {
    height: number;
    transform: [{ translateY: number }];
    opacity: number;
  };
  return { height: Math.round(height), offset: Math.round(transform[0].translateY), opacity };
};
const dragBy = (translationY: number, velocityY = 0) => {
  act(() => {
    fireGestureHandler(getByGestureTestId('bottom-sheet-drag'), [
      { state: State.BEGAN },
      { state: State.ACTIVE },
      { translationY },
      { state: State.END, translationY, velocityY },
    ]);
    jest.runAllTicks();
  });
  wait(3000);
};

beforeEach(() => {
  const window = { width: 360, height: 800, scale: 2, fontScale: 1 };
  Dimensions.set({ window, screen: window });
});

test('snap points become heights that leave the status bar free', () => {
  const window = { height: 800, top: 47, bottom: 34, statusBarHeight: 47 };
  const points: SnapPoint[] = [300, 'safe', '90%', 2000];
  expect(getSnapHeights(points, window)).toEqual([300, 719, 720, 753]);
  expect(getMaxHeight({ ...window, top: 10, statusBarHeight: 24 })).toBe(776);
});

test('a released sheet springs to the nearest height, or asks to be closed', () => {
  const onClose = jest.fn();
  render(<Overlay onClose={onClose} />);
  wait(300);
  expect(getPanel()).toEqual({ height: 300, offset: 0, opacity: 1 });

  dragBy(-210);
  expect(getPanel().height).toBe(300);
  dragBy(-350);
  expect(getPanel().height).toBe(720);
  expect(onClose).not.toHaveBeenCalled();

  dragBy(580);
  expect(onClose).toHaveBeenCalledTimes(1);
  expect(getPanel().height).toBe(140);
  dragBy(-300, 801);
  expect(onClose).toHaveBeenCalledTimes(2);
});

test('it slides out before it goes, unless it is wanted again meanwhile', () => {
  const { rerender } = render(<Overlay initialSnapIndex={5} />);
  wait(300);
  expect(getPanel().height).toBe(720);

  rerender(<Overlay visible={false} />);
  wait(150);
  rerender(<Overlay />);
  wait(1000);
  expect(getPanel()).toEqual({ height: 300, offset: 0, opacity: 1 });

  rerender(<Overlay visible={false} />);
  wait(250);
  expect(screen.getByText('Visit')).toBeTruthy();
  wait(100);
  expect(screen.queryByText('Visit')).toBeNull();
});

test('a touch beside the sheet is a button only when it does something', () => {
  const onDismiss = jest.fn();
  const { rerender } = render(<Overlay />);
  expect(screen.queryByRole('button', { name: 'Fechar overlay' })).toBeNull();
  rerender(<Overlay onDismiss={onDismiss} />);
  fireEvent.press(screen.getByRole('button', { name: 'Fechar overlay' }));
  expect(onDismiss).toHaveBeenCalled();
});
