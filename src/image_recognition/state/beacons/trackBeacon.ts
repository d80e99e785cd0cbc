import { MixPanelEvents } from '@/image_recognition/state/analytics/MixPanelEvents';
import { trackIREvent } from '@/image_recognition/state/analytics/trackIREvent';

interface BeaconEvent {
  beaconId: string;
  screen: string;
  viewCount: number;
}

export const trackBeaconView = (properties: BeaconEvent): void =>
  trackIREvent({ eventName: MixPanelEvents.BEACON_VIEW, properties: { ...properties } });

export const trackBeaconDismiss = (properties: BeaconEvent): void =>
  trackIREvent({ eventName: MixPanelEvents.BEACON_DISMISS, properties: { ...properties } });
