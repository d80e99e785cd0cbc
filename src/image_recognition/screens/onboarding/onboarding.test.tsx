import { act, fireEvent, screen } from '@testing-library/react-native';
import { testHost } from '@demo/host/testHost';
import { OnboardingScreen } from '@/image_recognition/screens/onboarding/OnboardingScreen';
import { OnboardingScene } from '@/image_recognition/screens/onboarding/OnboardingScene';
import { getTestStack, openTestStack } from '@/image_recognition/screens/testStack';
import { irBackgroundTraceId } from '@/image_recognition/state/signals/sessionSignals';
import { keyValueStorage } from '@/image_recognition/state/storage/keyValueStorage';
import { MMKVKeys } from '@/image_recognition/state/storage/MMKVKeys';
import { pressHardwareBack } from '@/platform/hardwareBack';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { navigationRef } from '@/services/navigation/navigationRef';

const ONBOARDING = NavigationRoutes.IMAGE_RECOGNITION_ONBOARDING;
const HOME = NavigationRoutes.IMAGE_RECOGNITION_HOME;

const getEvents = () =>
  testHost.calls.filter(({ operation }) => operation === 'track').map(({ args }) => args[0]);
const isSeen = () => keyValueStorage.getBoolean(MMKVKeys.ONBOARDING_SEEN_KEY) ?? false;
const settle = () => act(() => jest.advanceTimersByTimeAsync(1000));

beforeEach(async () => {
  jest.useFakeTimers();
  irBackgroundTraceId.set('t');
  keyValueStorage.remove(MMKVKeys.ONBOARDING_SEEN_KEY);
  openTestStack({ [ONBOARDING]: OnboardingScreen }, { form_name: 'Shelf photos' });
  await settle();
});
afterEach(() => jest.useRealTimers());

test('"Forward" marks it as seen and leads on, with the launch parameters', () => {
  fireEvent.press(screen.getByText('Forward'));
  expect(getTestStack()).toEqual([HOME]);
  expect(navigationRef.getCurrentRoute()?.params).toEqual({ form_name: 'Shelf photos' });
  expect(isSeen()).toBe(true);
  expect(getEvents()).toEqual(['RI.Onboarding.Open.Mobile', 'RI.OnboardingSkip.Click.Mobile']);
});

test.each<[string, () => unknown]>([
  ['"Cancel"', () => fireEvent.press(screen.getByText('Cancel'))],
  ['the back button', pressHardwareBack],
])('%s leaves to the host, and it shows again next time', (_name, leave) => {
  leave();
  expect(testHost.calls.at(-1)).toMatchObject({ operation: 'leaveCurrentActivity' });
  expect(isSeen()).toBe(false);
});

test('the arrows step through the pages, as far as there are any', async () => {
  const getArrows = () =>
    ['back', 'forward'].filter((way) => screen.queryByTestId(`onboarding-pagination-${way}-arrow`));
  expect(getArrows()).toEqual(['forward']);
  fireEvent.press(screen.getAllByTestId('pagination-dot')[3]);
  await settle();
  expect(getArrows()).toEqual(['back']);
});

test('the last page leads on without counting as skipped', async () => {
  screen.unmount();
  const onFinish = jest.fn();
  openTestStack({
    [ONBOARDING]: () => <OnboardingScene entry={{}} index={3} onFinish={onFinish} />,
  });
  expect(screen.getByText('Facing foward')).toBeTruthy();
  fireEvent.press(screen.getByText('Got it, go to the App'));
  expect(onFinish).toHaveBeenCalledWith();
});
