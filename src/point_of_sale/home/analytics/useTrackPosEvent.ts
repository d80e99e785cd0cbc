import { useEffect } from 'react';
import type { PointOfSaleMixPanelEvents } from '@/point_of_sale/home/analytics/PointOfSaleMixPanelEvents';
import { trackPosEvent } from '@/point_of_sale/home/analytics/trackPosEvent';
import { navigationRef } from '@/services/navigation/navigationRef';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';

/** Sends the event once, as soon as the shop's home is the open screen, and again when it changes. */
export function useTrackPosEvent(
  eventName: PointOfSaleMixPanelEvents,
  properties?: Record<string, string>,
): void {
  // Callers write the properties anew at each drawing.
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
    // A screen is drawn before the navigation has opened it.
    const stop = navigationRef.addListener('state', () => {
      if (send()) stop();
    });
    return stop;
  }, [eventName, content]);
}
