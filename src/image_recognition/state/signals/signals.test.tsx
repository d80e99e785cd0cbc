import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { createSignal } from '@/services/createSignal';
import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import { setSignalAsync } from '@/image_recognition/state/signals/setSignalAsync';
import { useSignal } from '@/services/useSignal';

afterEach(() => jest.useRealTimers());

test('tells its listeners of another value only', () => {
  const list = ['a'];
  const signal = createSignal(list);
  const heard: string[][] = [];
  const stop = signal.subscribe((value) => heard.push(value));

  list.push('b');
  signal.set(list);
  signal.set(['c']);
  stop();
  signal.set(['d']);

  expect(heard).toEqual([['c']]);
  expect(signal.get()).toEqual(['d']);
});

test('a component follows a signal', () => {
  const signal = createSignal('before');
  const Reader = () => <Text>{useSignal(signal)}</Text>;
  render(<Reader />);
  act(() => signal.set('after'));
  expect(screen.getByText('after')).toBeTruthy();
});

test('delayed writes land in the order of the calls, whichever timer the phone runs first', async () => {
  const timers: (() => void)[] = [];
  jest.spyOn(globalThis, 'setTimeout').mockImplementation(((run: () => void) => {
    timers.push(run);
  }) as never);
  const signal = createSignal(0);
  const heard: number[] = [];
  signal.subscribe((value) => heard.push(value));

  setSignalAsync(signal, 1);
  setSignalAsync(signal, 2);
  const answer = onNextTick(() => signal.get() + 1);
  expect(signal.get()).toBe(0);
  timers.reverse().forEach((run) => run());
  jest.restoreAllMocks();

  expect(heard).toEqual([1, 2]);
  await expect(answer).resolves.toBe(3);
});
