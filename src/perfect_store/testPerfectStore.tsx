import { testHost } from '@demo/host/testHost';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { App } from '@/app/App';
import { getRealm } from '@/database/getRealm';
import { NavigationRoutes, type NavigationRoute } from '@/services/navigation/NavigationRoutes';
import { queryClient } from '@/services/queryClient';

beforeEach(async () => {
  // The app draws nothing before its database is open, and fake timers would hold that up.
  await getRealm();
  jest.useFakeTimers();
});
afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

export const settle = (time = 1500) => act(() => jest.advanceTimersByTimeAsync(time));

export const press = async (element: Parameters<typeof fireEvent.press>[0]) => {
  fireEvent.press(element);
  await settle();
};

export const pressText = (text: string) => press(screen.getByText(text));

/** Opens a screen of the Perfect Store as the host does. */
export async function openPerfectStore(initialRoute: NavigationRoute, initialParams: object) {
  render(
    <App
      navigator={NavigationRoutes.PERFECT_STORE_NAVIGATOR}
      initialRoute={initialRoute}
      initialParams={{ initialParams }}
    />,
  );
  // The first wait opens the app, the second one brings the answers.
  await settle();
  await settle();
}

/** The analytics events with this name that the module has sent to the host. */
export const getEvents = (name: string) =>
  testHost.calls
    .filter(({ operation, args }) => operation === 'track' && args[0] === name)
    .map(({ args }) => args[1]);
