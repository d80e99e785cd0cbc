import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Toast from 'react-native-toast-message';
import { AuthNavigator } from '@/app/navigators/AuthNavigator';
import { HomeNavigator, type HomeNavigatorProps } from '@/app/navigators/HomeNavigator';
import { isUserLoggedIn } from '@/app/navigators/isUserLoggedIn';
import { useViewReport } from '@/app/navigators/useViewReport';
import { toastConfig } from '@/image_recognition/components/toasts/toastConfig';
import { hardwareBack } from '@/platform/hardwareBack';
import { goBackOrLeave } from '@/services/navigation/goBackOrLeave';
import { followNavigation } from '@/services/navigation/navigationRef';
import type { RouteParams } from '@/services/navigation/RouteParams';
import { TouchCover } from '@/ui/components/TouchCover';

export function RootNavigator(opening: HomeNavigatorProps) {
  // Not the shared reference: the host can show two of the module's screens at once, and each must
  // speak for itself.
  const container = useNavigationContainerRef<RouteParams>();
  const reportView = useViewReport(container);

  // Before the effects of all screens, which may ask where the user is.
  useLayoutEffect(() => followNavigation(container), [container]);

  // Before them too: the button asks the last handler first, and a screen's own must come before
  // this one.
  useLayoutEffect(
    () =>
      hardwareBack.observe(() => {
        goBackOrLeave(container);
        return true;
      }),
    [container],
  );

  return (
    <GestureHandlerRootView style={styles.root}>
      <BottomSheetModalProvider>
        <NavigationContainer ref={container} onReady={reportView} onStateChange={reportView}>
          {isUserLoggedIn() ? <HomeNavigator {...opening} /> : <AuthNavigator />}
        </NavigationContainer>
        <Toast config={toastConfig} />
      </BottomSheetModalProvider>
      <TouchCover />
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
