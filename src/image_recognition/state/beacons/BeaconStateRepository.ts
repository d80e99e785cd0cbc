import { BEACON_CATALOG } from '@/image_recognition/state/beacons/BEACON_CATALOG';
import { openKeyValueStore } from '@/platform/storage/keyValue';
import type { KeyValueStore } from '@/platform/storage/KeyValueStore';

/** What the device remembers of a beacon. */
export interface BeaconState {
  id: string;
  /** The number of days on which the beacon was shown. */
  viewCount: number;
  /** Whether the promoter has closed the beacon, which then never shows again. */
  dismissed: boolean;
  /** The last day on which the beacon was shown, as yyyy-MM-dd. */
  lastSessionDate: string | null;
  /** When the beacon was first shown, in ISO 8601, like `lastSeenAt`. */
  firstSeenAt: string | null;
  lastSeenAt: string | null;
}

const LAST_SESSION_DATE_KEY = 'beacon:lastSessionDate';
const keyOf = (id: string): string => `beacon:${id}`;

/** Never throws: when a state can't be read or stored, a beacon only shows once too often. */
export class BeaconStateRepository {
  constructor(private readonly storage: KeyValueStore = openKeyValueStore('ir.beacons')) {}

  getState(id: string): BeaconState | undefined {
    return attempt(() => JSON.parse(this.storage.getString(keyOf(id)) ?? 'null') ?? undefined);
  }

  setState(id: string, state: BeaconState): void {
    attempt(() => this.storage.set(keyOf(id), JSON.stringify(state)));
  }

  getAllStates(): Map<string, BeaconState> {
    const states = new Map<string, BeaconState>();
    for (const { id } of BEACON_CATALOG) {
      const state = this.getState(id);
      if (state) states.set(id, state);
    }
    return states;
  }

  getLastSessionDate(): string | undefined {
    return attempt(() => this.storage.getString(LAST_SESSION_DATE_KEY));
  }

  setLastSessionDate(date: string): void {
    attempt(() => this.storage.set(LAST_SESSION_DATE_KEY, date));
  }

  clear(): void {
    attempt(() => {
      BEACON_CATALOG.forEach(({ id }) => this.storage.remove(keyOf(id)));
      this.storage.remove(LAST_SESSION_DATE_KEY);
    });
  }
}

function attempt<Result>(work: () => Result): Result | undefined {
  try {
    return work();
  } catch {
    return undefined;
  }
}
