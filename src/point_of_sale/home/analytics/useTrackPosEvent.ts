import { useEffect } from 'react';
import type { PointOfSaleMixPanelEvents } from '@/point_of_sale/home/analytics/PointOfSaleMixPanelEvents';
import { trackPosEvent } from '@/point_of_sale/home/analytics/trackPosEvent';
import { navigationRef } from '@/services/navigation/navigationRef';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';

/** Sends the event once the shop's home is the open screen, and again when the event changes. */
export function useTrackPosEvent(
  eventName: PointOfSaleMixPanelEvents,
  properties?: Record<string, string>,
): void {
  // Compared as text, since callers pass a new object at each render.
  const content = JSON.stringify(properties ?? {});

  useEffect(() => {
    const send = (): boolean => {
      const isOpen =
        navigationRef.isReady() &&
        navigationRef.getCurrentRoute()?.name === NavigationRoutes.POINT_OF_SALE_SCREEN_HOME;
      if (isOpen) trackPosEvent(eventName, JSON.parse(content));
      return isOpen;
    };

    if (send()) return;
    // A screen renders for the first time before it is the navigation's current route.
    const stop = navigationRef.addListener('state', () => {
      if (send()) stop();
    });
    return stop;
  }, [eventName, content]);
}
