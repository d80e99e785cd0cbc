import { now } from '@/services/dates/now';
import type { CheckInModule } from '@/services/host/contract';
import { hostBridge } from '@/services/host/hostBridge';

/** A host without check-in: nobody is checked in, and what callers must not offer is absent. */
const withoutCheckIn: CheckInModule = {
  toggleCheckIn: async () => {},
  getCheckInPos: async () => undefined,
  getItineraryPdvIds: async () => ({ itinerary: [] }),
  getItineraryState: async () => undefined,
  getRealDateISO8601: async () => now().toISOString(),
};

export const CheckIn: CheckInModule = hostBridge.getModule('CheckInModule') ?? withoutCheckIn;
