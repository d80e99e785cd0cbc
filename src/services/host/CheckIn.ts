import { now } from '@/services/dates/now';
import type { CheckInModule } from '@/services/host/contract';
import { hostBridge } from '@/services/host/hostBridge';

/** Stands in on a host without check-in. Lacks the operations that callers must not offer. */
const withoutCheckIn: CheckInModule = {
  toggleCheckIn: async () => {},
  getCheckInPos: async () => undefined,
  getItineraryPdvIds: async () => ({ itinerary: [] }),
  getItineraryState: async () => undefined,
  getRealDateISO8601: async () => now().toISOString(),
};

export const CheckIn: CheckInModule = hostBridge.getModule('CheckInModule') ?? withoutCheckIn;
