import {
  pointOfSaleEventActions,
  type PointOfSaleMixPanelEvents,
} from '@/point_of_sale/home/analytics/PointOfSaleMixPanelEvents';
import { navigationRef } from '@/services/navigation/navigationRef';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { trackEvent } from '@/services/trackEvent';

const posRoutes: string[] = [
  NavigationRoutes.POINT_OF_SALE_SCREEN_NAVIGATOR,
  NavigationRoutes.POINT_OF_SALE_SCREEN_HOME,
];

/** Sends an event about the open shop to the host's analytics, if a shop's home is open. */
export function trackPosEvent(
  eventName: PointOfSaleMixPanelEvents,
  properties?: Record<string, string>,
): void {
  if (!navigationRef.isReady()) return;
  const route = navigationRef.getCurrentRoute();
  if (!route || !posRoutes.includes(route.name)) return;

  const { posId, posName } = (route.params ?? {}) as { posId?: unknown; posName?: unknown };
  trackEvent(eventName, {
    action: pointOfSaleEventActions[eventName],
    posId: String(posId),
    posName: String(posName),
    ...properties,
  });
}
