import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus, type LayoutChangeEvent } from 'react-native';
import { testHost } from '@demo/host/testHost';
import { useAppState } from '@/image_recognition/hooks/useAppState';
import { useCameraIsActive } from '@/image_recognition/hooks/useCameraIsActive';
import { useCloseRI } from '@/image_recognition/hooks/useCloseRI';
import { useCloseScreen } from '@/image_recognition/hooks/useCloseScreen';
import { useLayoutScale } from '@/image_recognition/hooks/useLayoutScale';
import { useNetworkManager } from '@/image_recognition/hooks/useNetworkManager';
import type { CapturedModule } from '@/image_recognition/state/records/CapturedModule';
import { resultScreenImages } from '@/image_recognition/state/signals/resultSignals';
import {
  cameraPhotoModules,
  irBackgroundTraceId,
  workForegroundAbortControllerSignal,
} from '@/image_recognition/state/signals/sessionSignals';
import { useSurveyStore } from '@/image_recognition/state/stores/useSurveyStore';
import { isIRModuleRunningInForeground } from '@/image_recognition/state/foreground/isIRModuleRunningInForeground';
import { changeBrowserPhone } from '@/platform/browserPhone';
import { navigationRef } from '@/services/navigation/navigationRef';

declare module '@/services/navigation/RouteParams' {
  interface RouteParams {
    second: undefined;
  }
}

const Stack = createNativeStackNavigator<{ first: undefined; second: undefined }>();

/** Opens the second of two screens, which calls the hook. */
function openScreen(useHook: () => void) {
  function Second() {
    useHook();
    return null;
  }
  render(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator>
        <Stack.Screen name="first">{() => null}</Stack.Screen>
        <Stack.Screen name="second" component={Second} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  act(() => navigationRef.navigate('second'));
}
const getRoute = () => navigationRef.getCurrentRoute()?.name;

const handlers = new Set<(state: AppStateStatus) => void>();
const changeAppState = (state: AppStateStatus) =>
  act(() => {
    AppState.currentState = state;
    handlers.forEach((handler) => handler(state));
  });

beforeEach(() => {
  jest.useFakeTimers();
  irBackgroundTraceId.set('t');
  AppState.currentState = 'active';
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, handler) => {
    handlers.add(handler);
    return { remove: () => handlers.delete(handler) } as never;
  });
});
afterEach(() => jest.useRealTimers());

test('the app’s state is on record as long as the screens are open', () => {
  const { unmount } = renderHook(useAppState);
  const states = [isIRModuleRunningInForeground()];
  for (const state of ['background', 'active'] as const) {
    changeAppState(state);
    states.push(isIRModuleRunningInForeground());
  }
  unmount();
  expect([...states, isIRModuleRunningInForeground()]).toEqual([true, false, true, false]);
  expect(handlers.size).toBe(0);
});

test('the camera runs while its screen has the focus and the app is in front', () => {
  const seen: boolean[] = [];
  openScreen(() => void seen.push(useCameraIsActive()));
  const look = () => seen.at(-1);
  const steps = [look()];
  changeAppState('inactive');
  steps.push(look());
  changeAppState('active');
  steps.push(look());
  expect(steps).toEqual([true, false, true]);
});

describe('a screen that asks before it is left', () => {
  const onCloseScreen = jest.fn();
  beforeEach(() => onCloseScreen.mockClear());

  test('stays, until the kept action is dispatched', () => {
    let leave = () => {};
    openScreen(() => {
      const options = { subscribeOnEventActions: ['GO_BACK', 'POP'], onCloseScreen };
      leave = useCloseScreen(options).dispatchNavigationAction;
    });
    act(() => leave());
    expect(getRoute()).toBe('second');
    act(() => navigationRef.goBack());
    expect([getRoute(), onCloseScreen.mock.calls.length]).toEqual(['second', 1]);
    act(() => leave());
    expect([getRoute(), onCloseScreen.mock.calls.length]).toEqual(['first', 1]);
  });

  test.each([
    ['without holding it', { subscribeOnEventActions: ['GO_BACK'], preventDefault: false }, 1],
    ['for another action', { subscribeOnEventActions: ['POP'] }, 0],
    ['for no action', {}, 0],
  ])('lets go %s', (_, options, calls) => {
    openScreen(() => void useCloseScreen({ ...options, onCloseScreen }));
    act(() => navigationRef.goBack());
    expect([getRoute(), onCloseScreen.mock.calls.length]).toEqual(['first', calls]);
  });
});

describe('closing image recognition', () => {
  const getLines = () =>
    testHost.calls
      .map(({ args }) => String(args[0]))
      .filter((line) => line.includes('[IR_BRIDGE]'))
      .map((line) => line.replace('[t] [IR_BRIDGE] - ', ''));

  test('ends its work and clears its state', async () => {
    const controller = new AbortController();
    workForegroundAbortControllerSignal.set(controller);
    cameraPhotoModules.set([{} as CapturedModule]);
    resultScreenImages.set(['a']);
    useSurveyStore.getState().setCurrentSurveyUid('old');
    const { unmount } = renderHook(useCloseRI);
    testHost.calls.length = 0;
    unmount();
    await jest.runAllTimersAsync();

    expect(testHost.calls[0]).toMatchObject({
      operation: 'track',
      args: ['RI.App.Close.Mobile', {}],
    });
    expect(controller.signal.aborted).toBe(true);
    expect(useSurveyStore.getState().currentSurveyUid).toBeNull();
    expect([cameraPhotoModules.get(), resultScreenImages.get()]).toEqual([[], []]);
    expect(getLines()).toEqual([
      '[INFO] - Aborting the current work foreground signal',
      '[INFO] - Closing Image Recognition module',
    ]);
  });

  test('leaves no old survey behind when one step fails', async () => {
    const abort = () => {
      throw new Error('stuck');
    };
    workForegroundAbortControllerSignal.set({ abort } as unknown as AbortController);
    useSurveyStore.getState().setCurrentSurveyUid('old');
    const { result } = renderHook(useCloseRI);
    const closed = result.current.onCloseRI();
    await jest.runAllTimersAsync();
    await closed;
    expect(useSurveyStore.getState().currentSurveyUid).toBeNull();
    expect(getLines()).toEqual([
      '[INFO] - Aborting the current work foreground signal',
      expect.stringMatching(/^\[ERROR\] - Error while closing RI module: \{[^]*stuck/),
      '[INFO] - Closing Image Recognition module',
    ]);
  });
});

test.each([
  [300, 400, { width: 100, height: (400 / 600) * 100 }],
  [450, 700, { width: 100, height: 100 }],
])('a preview of %j × %j in a container of 300 × 600 has the scale %j', (width, height, scale) => {
  const { result } = renderHook(useLayoutScale);
  const layout = (size: object) => ({ nativeEvent: { layout: size } }) as LayoutChangeEvent;
  act(() => result.current.handleFirstLayout(layout({ width, height })));
  expect(result.current.scale).toBeUndefined();
  act(() => result.current.handleSecondLayout(layout({ width: 300, height: 600 })));
  expect(result.current.scale).toEqual(scale);
});

test('the phone is online once the internet has been there for a second', () => {
  const setInternet = (internetReachable: boolean | null) =>
    act(() => changeBrowserPhone({ network: { connected: true, internetReachable } }));
  const wait = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
  setInternet(null);
  const { result, unmount } = renderHook(useNetworkManager);
  wait(2000);
  expect(result.current).toEqual({
    isOnline: false,
    isConnected: true,
    isInternetReachable: false,
    isInternetNull: true,
  });

  setInternet(true);
  wait(999);
  setInternet(false);
  wait(1000);
  expect(result.current.isOnline).toBe(false);
  setInternet(true);
  wait(1000);
  expect(result.current.isOnline).toBe(true);
  setInternet(null);
  expect(result.current.isOnline).toBe(false);
  setInternet(true);
  unmount();
  expect(jest.getTimerCount()).toBe(0);
});
