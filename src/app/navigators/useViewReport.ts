import type { NavigationContainerRefWithCurrent } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { monitor } from '@/app/monitor';
import { extractTitleFromScreenOptions } from '@/app/navigators/extractTitleFromScreenOptions';
import { isAndroid } from '@/platform/os';
import { coverTouches } from '@/services/coverTouches';
import { forgetLastRequest } from '@/services/host/askOnce';
import { NativeNavigation } from '@/services/host/hostModules';
import type { RouteParams } from '@/services/navigation/RouteParams';

/**
 * Tells the monitoring which screen is in view, and Android's host its title. The returned function
 * is to be called when the container is ready and at each change of its state.
 */
export function useViewReport(
  container: NavigationContainerRefWithCurrent<RouteParams>,
): () => void {
  const shown = useRef<{ key?: string; title?: string }>({});

  // Left at once, this screen asks what the one before it has just asked, and means it.
  useEffect(forgetLastRequest, []);

  const reportTitle = useCallback(() => {
    const title = extractTitleFromScreenOptions(container.getCurrentOptions());
    if (isAndroid() && title) NativeNavigation.setScreenTitle(title);
    shown.current.title = title;
  }, [container]);

  // A screen may change its title after it has opened, and so does another language.
  useEffect(
    () =>
      container.addListener('options', () => {
        const { key, title } = shown.current;
        // The title of a screen that is just opening is reported with the screen.
        if (container.getCurrentRoute()?.key !== key) return;
        if (extractTitleFromScreenOptions(container.getCurrentOptions()) !== title) reportTitle();
      }),
    [container, reportTitle],
  );

  return () => {
    const route = container.getCurrentRoute();
    // Without another key only the screen's parameters have changed.
    if (route?.key !== shown.current.key) coverTouches();
    shown.current.key = route?.key;
    monitor((agent) => agent.setView(route?.name ?? ''));
    reportTitle();
  };
}
