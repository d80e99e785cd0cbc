import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import {
  DefaultTheme,
  NavigationContainer,
  useNavigationContainerRef,
  type NavigationContainerRefWithCurrent,
} from '@react-navigation/native';
import { useLayoutEffect, useMemo, useReducer } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Toast from 'react-native-toast-message';
import { ErrorBoundary } from '@/app/ErrorBoundary';
import { AuthNavigator } from '@/app/navigators/AuthNavigator';
import { BrokenScreen } from '@/app/navigators/BrokenScreen';
import { HomeNavigator, type HomeNavigatorProps } from '@/app/navigators/HomeNavigator';
import { useIsClosed } from '@/app/navigators/useIsClosed';
import { useViewReport } from '@/app/navigators/useViewReport';
import { OpenSheetsContext } from '@/image_recognition/components/dialogs/OpenSheetsContext';
import { toastConfig } from '@/image_recognition/components/toasts/toastConfig';
import { hardwareBack } from '@/platform/hardwareBack';
import { goBackOrLeave } from '@/services/navigation/goBackOrLeave';
import { leaveToHost } from '@/services/navigation/leaveToHost';
import { followNavigation } from '@/services/navigation/navigationRef';
import type { RouteParams } from '@/services/navigation/RouteParams';
import { TouchCover } from '@/ui/components/TouchCover';
import { useTheme } from '@/ui/theme/useTheme';

/** The host owns the login and opens the module only for a user who is logged in. */
const isUserLoggedIn = (): boolean => true;

export function RootNavigator(opening: HomeNavigatorProps) {
  // The host can show two of the module's screens at once, so each has a reference of its own.
  const container = useNavigationContainerRef<RouteParams>();
  const { isClosed, reopen } = useIsClosed(container);
  // Only a screen in front can be pressed, so a press tells that the host has kept this one.
  if (isClosed) return <Pressable accessible={false} style={styles.root} onPress={reopen} />;
  return <OpenScreen container={container} {...opening} />;
}

interface OpenScreenProps extends HomeNavigatorProps {
  container: NavigationContainerRefWithCurrent<RouteParams>;
}

function OpenScreen({ container, ...opening }: OpenScreenProps) {
  const reportView = useViewReport(container);
  const navigationTheme = useNavigationTheme();
  const [openSheets, addOpenSheets] = useReducer((sum: number, more: number) => sum + more, 0);

  // A layout effect runs before the effects of all screens, which may ask where the user is.
  useLayoutEffect(() => followNavigation(container), [container]);

  // Here a layout effect lets the screens add their handlers later than this one: the back button
  // asks the last handler first.
  useLayoutEffect(
    () =>
      hardwareBack.observe(() => {
        // A screen that can't be drawn has no navigation any more.
        if (container.isReady()) goBackOrLeave(container);
        else leaveToHost();
        return true;
      }),
    [container],
  );

  return (
    <GestureHandlerRootView style={styles.root}>
      {/* Around the sheets, too, which are drawn outside the navigator. */}
      <ErrorBoundary fallback={<BrokenScreen />}>
        <OpenSheetsContext value={addOpenSheets}>
          <BottomSheetModalProvider>
            {/* `collapsable` keeps Android from taking the page off its window for each sheet. */}
            <View aria-hidden={openSheets > 0} collapsable={false} style={styles.root}>
              <NavigationContainer
                ref={container}
                theme={navigationTheme}
                onReady={reportView}
                onStateChange={reportView}
              >
                {isUserLoggedIn() ? <HomeNavigator {...opening} /> : <AuthNavigator />}
              </NavigationContainer>
            </View>
            <Toast config={toastConfig} />
          </BottomSheetModalProvider>
        </OpenSheetsContext>
      </ErrorBoundary>
      <TouchCover />
    </GestureHandlerRootView>
  );
}

/** The library would draw its own grey behind a screen that loads, or that has no background. */
function useNavigationTheme() {
  const { background } = useTheme().theme.colors;
  return useMemo(
    () => ({ ...DefaultTheme, colors: { ...DefaultTheme.colors, background } }),
    [background],
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
