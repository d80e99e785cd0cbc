import type { BeaconCatalogEntry } from '@/image_recognition/state/beacons/BEACON_CATALOG';
import type { BeaconState } from '@/image_recognition/state/beacons/BeaconStateRepository';

/** A beacon whose control is on the screen. */
export interface BeaconRegistration {
  id: string;
  enabled: boolean;
  priority: number;
  /** When the control appeared, in milliseconds since 1970. */
  registeredAt: number;
  /** The screen's name in the analytics; by default the first part of the id. */
  scope?: string;
}

export const isEligible = (entry: BeaconCatalogEntry, state?: BeaconState): boolean =>
  !state || (!state.dismissed && state.viewCount < entry.maxOccurrences);

/** The one beacon to show; of several with the same priority, the one that was registered first. */
export function computeActive(
  registry: ReadonlyMap<string, BeaconRegistration>,
  states: ReadonlyMap<string, BeaconState>,
  catalog: readonly BeaconCatalogEntry[],
  suppressed: boolean,
): string | undefined {
  if (suppressed) return undefined;
  const candidates = [...registry.values()].filter(({ id, enabled }) => {
    const entry = catalog.find((other) => other.id === id);
    return entry && enabled && isEligible(entry, states.get(id));
  });
  candidates.sort((a, b) => b.priority - a.priority || a.registeredAt - b.registeredAt);
  return candidates[0]?.id;
}
