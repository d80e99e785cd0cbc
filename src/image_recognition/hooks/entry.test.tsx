import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, renderHook } from '@testing-library/react-native';
import { testHost } from '@demo/host/testHost';
import { useIRFeatureToggles } from '@/image_recognition/hooks/useIRFeatureToggles';
import { useIRNavigation } from '@/image_recognition/hooks/useIRNavigation';
import type { PhotoMode } from '@/image_recognition/state/enums/modules';
import type { IRParams } from '@/image_recognition/state/records/IRParams';
import { currentPhotoMode } from '@/image_recognition/state/signals/cameraSignals';
import { onNextTick } from '@/image_recognition/state/signals/onNextTick';
import { shouldSkipHomeScreen } from '@/image_recognition/state/signals/resultSignals';
import { irBackgroundTraceId, irParams } from '@/image_recognition/state/signals/sessionSignals';
import { useCameraStore } from '@/image_recognition/state/stores/useCameraStore';
import { FeatureToggle } from '@/services/host/hostModules';
import { navigationRef } from '@/services/navigation/navigationRef';

const Stack = createNativeStackNavigator();
const HOME = 'ImageRecognitionHomeScreen';
const CAMERA = 'ImageRecognitionCameraScreen';

const getLines = () => testHost.calls.map(({ args }) => String(args[0]));

beforeEach(() => {
  irBackgroundTraceId.set('t');
  currentPhotoMode.set('SUFFICIENT');
});
afterEach(() => jest.useRealTimers());

test.each<[PhotoMode[], boolean, boolean, string]>([
  [['SUFFICIENT'], true, true, HOME],
  [['SUFFICIENT', 'INSUFFICIENT'], false, true, CAMERA],
  [['HORIZONTAL'], true, true, CAMERA],
  [[], false, true, CAMERA],
  [['SUFFICIENT'], false, false, HOME],
])(
  'protocols %j, freezer %j, skip the home screen %j: opens %s, with no way back to the splash',
  async (cameraModeAvailable, isFreezer, isHomeSkipped, expected) => {
    irParams.set({ configsParsed: { cameraModeAvailable, isFreezer } } as unknown as IRParams);
    shouldSkipHomeScreen.set(isHomeSkipped);
    let open = () => {};
    function Splash() {
      const { navigateToFirstIRScreen } = useIRNavigation();
      open = () =>
        navigateToFirstIRScreen({ params: { formId: 7 }, defaultCameraMode: 'INSUFFICIENT' });
      return null;
    }
    render(
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator>
          <Stack.Screen name="splash" component={Splash} />
          <Stack.Screen name={HOME}>{() => null}</Stack.Screen>
          <Stack.Screen name={CAMERA}>{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>,
    );
    await act(() => {
      open();
      return onNextTick(() => {});
    });

    expect(navigationRef.getCurrentRoute()).toMatchObject({
      name: expected,
      params: expected === CAMERA ? { mode: 'INSUFFICIENT' } : { formId: 7 },
    });
    expect(navigationRef.canGoBack()).toBe(false);
    expect(currentPhotoMode.get()).toBe(expected === CAMERA ? 'INSUFFICIENT' : 'SUFFICIENT');
    expect(
      getLines().includes(
        '[t] [IR_SPLASH_SCREEN] - [INFO] - Skipping Image Recognition Home Screen.',
      ),
    ).toBe(expected === CAMERA);
  },
);

describe('the remote flags', () => {
  const fetchFeatureToggles = () =>
    renderHook(() => useIRFeatureToggles()).result.current.fetchFeatureToggles();

  test('are in force and in the answer when the reading ends', async () => {
    shouldSkipHomeScreen.set(false);
    testHost.set('FeatureToggle', 'getValue', 'true');
    const values = await fetchFeatureToggles();
    expect(shouldSkipHomeScreen.get()).toBe(true);
    expect(useCameraStore.getState()).toMatchObject({
      isCameraV2Enabled: true,
      usersAllowedUseCameraV2: 'true',
      isUltraWideCameraAccessProfileEnabled: true,
    });
    expect(Object.keys(values)).toHaveLength(14);
    expect(values).toMatchObject({
      'mobile.rn.ri.skip.home.screen': true,
      'mobile.rn.ri.camera.v2.users.allowed': 'true',
      isUltraWideCameraAccessProfileEnabled: true,
    });
  });

  test('one that can’t be read keeps none of the others from their place', async () => {
    shouldSkipHomeScreen.set(false);
    const read = jest.spyOn(FeatureToggle, 'getValue').mockImplementation(async (key) => {
      if (key === 'mobile.rn.ri.use.ultra.wide.camera') throw new Error('no answer');
      await Promise.resolve();
      return 'true';
    });
    jest.useFakeTimers();
    const reading = fetchFeatureToggles();
    await jest.runAllTimersAsync();
    await reading;
    read.mockRestore();
    expect(shouldSkipHomeScreen.get()).toBe(true);
    expect(getLines().filter((line) => line.includes('[ERROR]'))).toEqual([
      expect.stringMatching(
        /\[IR_FEATURE_TOGGLES\] - \[ERROR\] - Error fetching feature toggles: \{[^]*no answer/,
      ),
    ]);
  });
});
