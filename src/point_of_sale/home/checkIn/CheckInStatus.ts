/** The buttons that the user gets while not checked in at the shop. */
interface CheckInRights {
  /** Whether the check-in button looks active; the inactive one explains itself when pressed. */
  enableCheckIn: boolean;
  enableJustifyAbsence: boolean;
  showJustifyAbsence: boolean;
}

/** Whether the user is or may be checked in at a shop on one day of the itinerary. */
export type CheckInStatus =
  | { kind: 'loading' | 'offItinerary' | 'currentPos' }
  | ({
      kind:
        | 'justifiedAbsence'
        | 'removedFromItinerary'
        | 'anotherDay'
        | 'allowed'
        | 'anotherPos'
        | 'anotherPosAutomaticCheckOutEnabled'
        | 'anotherPosAutomaticCheckOutDisabled';
    } & CheckInRights);

export interface CheckInStatusRequest {
  posId: number;
  itineraryDateISO8601: string;
  /** Whether the user's profile allows justifying an absence. */
  showJustifyAbsence: boolean;
}
