import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Modal, View } from 'react-native';
import '@/i18n/i18n';
import { testHost } from '@demo/host/testHost';
import { getWhatsNewStorageKey } from '@/image_recognition/components/whatsNew/whatsNewState';
import {
  RIWhatsNewModal,
  type RIWhatsNewModalProps,
} from '@/image_recognition/components/whatsNew/RIWhatsNewModal';
import { keyValueStorage } from '@/image_recognition/state/storage/keyValueStorage';

jest.useFakeTimers();

const KEY = 'RI_FOCUS_EXPOSURE';
const STORED_AS = getWhatsNewStorageKey(KEY);
const getStored = () => JSON.parse(keyValueStorage.getString(STORED_AS) ?? 'null');
const isShown = () => screen.queryByTestId('whats-new-modal') !== null;

let opened = 0;
/** Opens the screen anew on the given day of the month. */
function open(day: number, props: Partial<RIWhatsNewModalProps> = {}) {
  jest.setSystemTime(new Date(2025, 4, day, 12));
  screen.rerender(
    <View>
      <RIWhatsNewModal
        key={++opened}
        modalKey={KEY}
        type="daily"
        mediaSource={{ uri: 'x.gif' }}
        title="Sharper"
        description=""
        {...props}
      />
    </View>,
  );
  return isShown();
}

beforeEach(() => {
  keyValueStorage.remove(STORED_AS);
  render(<View />);
});

test('what is announced once is never shown again, however it was left', () => {
  expect(open(1, { type: 'once' })).toBe(true);
  expect(screen.getByText('NEW')).toBeTruthy();
  expect(screen.queryByTestId('checkbox-button')).toBeNull();
  expect(getStored()).toEqual({ enabled: false, key: KEY, type: 'once' });
  expect(open(2, { type: 'once' })).toBe(false);
});

test('a daily announcement shows once a day, on as many days as it may', () => {
  const shows = [1, 1, 2, 3, 4].map((day) => open(day, { maxShowCount: 3 }));
  expect(shows).toEqual([true, false, true, true, false]);
  expect(getStored()).toEqual({
    key: KEY,
    type: 'daily',
    enabled: false,
    maxShowCount: 3,
    showCount: 3,
    lastShownDate: '2025-05-03',
  });
});

test('a change of the type brings an announcement back', () => {
  open(1, { type: 'once' });
  testHost.calls.length = 0;
  expect(open(1, { type: 'daily' })).toBe(true);
  expect(getStored()).toMatchObject({ type: 'daily', showCount: 1, enabled: false });
  const state = { enabled: false, key: KEY, type: 'once', maxShowCount: 1 };
  expect(testHost.calls.map(({ args }) => args)).toEqual([
    [`[useWhatsNew] - Loaded WhatsNew modal state: ${JSON.stringify(state)}`, KEY],
    [`[${KEY}]: Type changed from once to daily, resetting state`, KEY],
    [`[${KEY}]: Updating modal state on show: ${JSON.stringify(getStored())}`, KEY],
  ]);
});

test("nothing is lost over a stored text that can't be read", () => {
  keyValueStorage.set(STORED_AS, 'shown');
  expect(open(1)).toBe(true);
  expect(getStored()).toMatchObject({ showCount: 1 });
});

test.each([
  { ticked: true, again: false },
  { ticked: false, again: true },
])('closed with "Don\'t show again" $ticked: shown the next day $again', ({ ticked, again }) => {
  open(1, { maxShowCount: 5 });
  if (ticked) fireEvent.press(screen.getByTestId('checkbox-button'));
  fireEvent.press(screen.getByTestId('whats-new-close-button'));
  expect(isShown()).toBe(false);
  expect(open(2, { maxShowCount: 5 })).toBe(again);
});

test.each([
  ['onDismiss', () => fireEvent.press(screen.getByTestId('whats-new-close-button'))],
  ['onDismiss', () => act(() => screen.UNSAFE_getByType(Modal).props.onRequestClose())],
  ['onActionPress', () => fireEvent.press(screen.getByTestId('whats-new-action-button'))],
])('tells its owner through %s', (name, leave) => {
  const told: string[] = [];
  const note = (event: string) => () => void told.push(event);
  open(1, { onDismiss: note('onDismiss'), onActionPress: note('onActionPress') });
  leave();
  expect(isShown()).toBe(false);
  expect(told).toEqual([name]);
});
