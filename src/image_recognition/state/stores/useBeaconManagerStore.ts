import { BEACON_CATALOG } from '@/image_recognition/state/beacons/BEACON_CATALOG';
import type { BeaconStateRepository } from '@/image_recognition/state/beacons/BeaconStateRepository';
import {
  computeActive,
  type BeaconRegistration,
} from '@/image_recognition/state/beacons/computeActive';
import { trackBeaconDismiss, trackBeaconView } from '@/image_recognition/state/beacons/trackBeacon';
import { createStore, type CreateActions } from '@/image_recognition/state/stores/createStore';
import { now } from '@/services/dates/now';

interface BeaconManagerData {
  /** The beacons whose controls are on the screen, in the order of registration. */
  registry: Map<string, BeaconRegistration>;
  activeBeaconId: string | undefined;
  /** Whether no beacon may show now. */
  suppressed: boolean;
  initialized: boolean;
  repository: BeaconStateRepository | undefined;
  /** The day on which image recognition was opened. */
  sessionId: string;
}

type NewRegistration = Pick<BeaconRegistration, 'id' | 'enabled' | 'scope'> &
  Partial<Pick<BeaconRegistration, 'priority'>>;

interface BeaconManagerActions {
  init(options: { repository: BeaconStateRepository; sessionId: string }): void;
  register(registration: NewRegistration): void;
  unregister(id: string): void;
  setSuppressed(suppressed: boolean): void;
  dismiss(id: string): void;
  reset(): void;
}

export const beaconManagerInitialState: BeaconManagerData = {
  registry: new Map(),
  activeBeaconId: undefined,
  suppressed: false,
  initialized: false,
  repository: undefined,
  sessionId: '',
};

export const createBeaconManagerActions: CreateActions<BeaconManagerData, BeaconManagerActions> = (
  update,
  read,
  store,
) => {
  const getScreen = (id: string) => read().registry.get(id)?.scope ?? id.split('.')[0];

  const refreshActiveBeacon = () => {
    const { repository, registry, suppressed, activeBeaconId: previousId, sessionId } = read();
    if (!repository) return;
    const id = computeActive(registry, repository.getAllStates(), BEACON_CATALOG, suppressed);
    update({ activeBeaconId: id });
    if (!id || id === previousId) return;

    const state = repository.getState(id);
    if (state?.lastSessionDate === sessionId) return;
    const viewCount = (state?.viewCount ?? 0) + 1;
    const seenAt = now().toISOString();
    repository.setState(id, {
      id,
      viewCount,
      dismissed: state?.dismissed ?? false,
      lastSessionDate: sessionId,
      firstSeenAt: state?.firstSeenAt ?? seenAt,
      lastSeenAt: seenAt,
    });
    trackBeaconView({ beaconId: id, screen: getScreen(id), viewCount });
  };

  return {
    init: (options) => update({ ...options, initialized: true }),
    register: ({ priority, ...registration }) => {
      const { id } = registration;
      if (read().registry.has(id)) return;
      const ownPriority = BEACON_CATALOG.find((entry) => entry.id === id)?.priority;
      update(({ registry }) => {
        registry.set(id, {
          ...registration,
          priority: priority ?? ownPriority ?? 0,
          registeredAt: now().getTime(),
        });
      });
      // The beacon that the promoter is reading stays, even if the new one has a higher priority.
      if (!read().activeBeaconId) refreshActiveBeacon();
    },
    unregister: (id) => {
      if (!read().registry.has(id)) return;
      update(({ registry }) => void registry.delete(id));
      refreshActiveBeacon();
    },
    setSuppressed: (suppressed) => {
      update({ suppressed });
      refreshActiveBeacon();
    },
    dismiss: (id) => {
      const { repository } = read();
      const state = repository?.getState(id);
      if (!repository || state?.dismissed) return;
      const viewCount = state?.viewCount ?? 0;
      repository.setState(id, {
        id,
        viewCount,
        dismissed: true,
        lastSessionDate: state?.lastSessionDate ?? null,
        firstSeenAt: state?.firstSeenAt ?? null,
        lastSeenAt: state?.lastSeenAt ?? null,
      });
      trackBeaconDismiss({ beaconId: id, screen: getScreen(id), viewCount });
      refreshActiveBeacon();
    },
    reset: () => update(store.getInitialState(), true),
  };
};

export const useBeaconManagerStore = createStore<BeaconManagerData & BeaconManagerActions>(
  (...operations) => ({
    ...beaconManagerInitialState,
    ...createBeaconManagerActions(...operations),
  }),
);
