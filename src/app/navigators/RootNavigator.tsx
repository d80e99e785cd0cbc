import { BottomSheetModalProvider } from '@gorhom/bottom-sheet';
import { NavigationContainer, useNavigationContainerRef } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Toast from 'react-native-toast-message';
import { monitor } from '@/app/monitor';
import { AuthNavigator } from '@/app/navigators/AuthNavigator';
import { extractTitleFromScreenOptions } from '@/app/navigators/extractTitleFromScreenOptions';
import { HomeNavigator, type HomeNavigatorProps } from '@/app/navigators/HomeNavigator';
import { isUserLoggedIn } from '@/app/navigators/isUserLoggedIn';
import { toastConfig } from '@/image_recognition/components/toasts/toastConfig';
import { i18n } from '@/i18n/i18n';
import { hardwareBack } from '@/platform/hardwareBack';
import { isAndroid } from '@/platform/os';
import { NativeNavigation } from '@/services/host/hostModules';
import { goBackOrLeave } from '@/services/navigation/goBackOrLeave';
import { followNavigation } from '@/services/navigation/navigationRef';
import type { RouteParams } from '@/services/navigation/RouteParams';
import { useLatest } from '@/ui/hooks/useLatest';

export function RootNavigator(opening: HomeNavigatorProps) {
  // Not the shared reference: the host can show two of the module's screens at once, and each must
  // speak for itself.
  const container = useNavigationContainerRef<RouteParams>();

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

  const reportTitle = () => {
    const title = extractTitleFromScreenOptions(container.getCurrentOptions());
    if (isAndroid() && title) NativeNavigation.setScreenTitle(title);
  };
  const reportView = () => {
    monitor((agent) => agent.setView(container.getCurrentRoute()?.name ?? ''));
    reportTitle();
  };

  // A title is a text, too. Later, when the screens have drawn themselves in the new language.
  const reportLatestTitle = useLatest(reportTitle);
  useEffect(() => {
    const report = () => setTimeout(() => container.isReady() && reportLatestTitle.current());
    i18n.on('languageChanged', report);
    return () => i18n.off('languageChanged', report);
  }, [container, reportLatestTitle]);

  return (
    <GestureHandlerRootView style={styles.root}>
      <BottomSheetModalProvider>
        <NavigationContainer ref={container} onReady={reportView} onStateChange={reportView}>
          {isUserLoggedIn() ? <HomeNavigator {...opening} /> : <AuthNavigator />}
        </NavigationContainer>
        <Toast config={toastConfig} />
      </BottomSheetModalProvider>
    </GestureHandlerRootView>
  );
}

const styles = StyleSheet.create({ root: { flex: 1 } });
