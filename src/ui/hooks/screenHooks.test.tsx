import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, renderHook } from '@testing-library/react-native';
import { testHost } from '@demo/host/testHost';
import { pressHardwareBack } from '@/platform/hardwareBack';
import { navigationRef } from '@/services/navigation/navigationRef';
import { useAnalytics } from '@/ui/hooks/useAnalytics';
import { useBackToNativeBackHandler } from '@/ui/hooks/useBackToNativeBackHandler';
import { useRefetchOnFocus } from '@/ui/hooks/useRefetchOnFocus';
import { useTimedCallback } from '@/ui/hooks/useTimedCallback';

declare module '@/services/navigation/RouteParams' {
  interface RouteParams {
    second: undefined;
  }
}

const Stack = createNativeStackNavigator<{ first: undefined; second: undefined }>();

/** Opens a screen with the first hook. Another screen, with the second hook, can follow. */
function openScreens(useFirst: () => void, useSecond: () => void = () => {}) {
  function First() {
    useFirst();
    return null;
  }
  function Second() {
    useSecond();
    return null;
  }
  return render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="first" component={First} />
        <Stack.Screen name="second" component={Second} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
}

const openSecond = () => act(() => navigationRef.navigate('second'));
const goBack = () => act(() => navigationRef.goBack());

describe('useTimedCallback', () => {
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test('a second call starts the wait anew; both run the actions of the last drawing', () => {
    const ran: string[] = [];
    const { result, rerender, unmount } = renderHook(
      ({ drawing, posId }: { drawing: number; posId: number }) =>
        useTimedCallback(
          () => ran.push(`${drawing} at once`),
          () => ran.push(`${drawing} later`),
          [posId],
        ),
      { initialProps: { drawing: 1, posId: 7 } },
    );
    const trigger = result.current;

    trigger();
    jest.advanceTimersByTime(200);
    rerender({ drawing: 2, posId: 7 });
    trigger();
    jest.advanceTimersByTime(499);
    expect(ran).toEqual(['1 at once', '2 at once']);
    rerender({ drawing: 3, posId: 7 });
    expect(result.current).toBe(trigger);
    jest.advanceTimersByTime(1);
    expect(ran).toEqual(['1 at once', '2 at once', '3 later']);

    rerender({ drawing: 4, posId: 8 });
    expect(result.current).not.toBe(trigger);
    result.current();
    unmount();
    jest.runAllTimers();
    expect(ran.slice(3)).toEqual(['4 at once']);
  });
});

describe('useBackToNativeBackHandler', () => {
  const hostRequests = () => testHost.calls.map(({ operation }) => operation);

  const onFirstScreen = [
    [{}, ['leaveCurrentScreen']],
    [{ leaveActivity: true }, ['leaveCurrentActivity']],
    [{ useRnStackFirst: true }, ['leaveCurrentScreen']],
    [{ useRnStackFirst: true, leaveActivity: true }, ['leaveCurrentActivity']],
    [{ blockBackNavigation: true, leaveActivity: true }, []],
  ] as const;
  test.each(onFirstScreen)('%j on the first screen', (options, requests) => {
    const callback = jest.fn();
    openScreens(() => useBackToNativeBackHandler({ ...options, callback }));

    expect(pressHardwareBack()).toBe(true);
    expect(callback).toHaveBeenCalledTimes(1);
    expect(hostRequests()).toEqual(requests);
  });

  const onSecondScreen = [
    [{}, 'second', ['leaveCurrentScreen']],
    [{ useRnStackFirst: true, leaveActivity: true }, 'first', []],
    [{ useRnStackFirst: true, blockBackNavigation: true }, 'second', []],
  ] as const;
  test.each(onSecondScreen)('%j on the second one, then the %s', async (options, end, requests) => {
    openScreens(
      () => {},
      () => useBackToNativeBackHandler(options),
    );
    await openSecond();
    await act(() => void pressHardwareBack());

    expect(navigationRef.getCurrentRoute()?.name).toBe(end);
    expect(hostRequests()).toEqual(requests);
  });

  test('a covered or closed screen leaves the button to others', async () => {
    const { unmount } = openScreens(useBackToNativeBackHandler);
    await openSecond();
    expect(pressHardwareBack()).toBe(false);
    await goBack();
    expect(pressHardwareBack()).toBe(true);
    unmount();
    expect(pressHardwareBack()).toBe(false);
    expect(hostRequests()).toEqual(['leaveCurrentScreen']);
  });
});

test('useRefetchOnFocus refetches when the user comes back, not when the screen opens', async () => {
  const refetch = jest.fn();
  openScreens(() => useRefetchOnFocus(refetch));
  await openSecond();
  expect(refetch).not.toHaveBeenCalled();
  await goBack();
  expect(refetch).toHaveBeenCalledTimes(1);
});

test('useAnalytics sends one event each time the screen opens, with its first properties', () => {
  const open = () =>
    renderHook((posId: string) => useAnalytics('LP.History.Display.Mobile', { posId }), {
      initialProps: '7',
    });
  const event = ['LP.History.Display.Mobile', { posId: '7' }];

  const { rerender, unmount } = open();
  rerender('8');
  expect(testHost.calls.map(({ args }) => args)).toEqual([event]);
  unmount();
  open();
  expect(testHost.calls.map(({ args }) => args)).toEqual([event, event]);
});
