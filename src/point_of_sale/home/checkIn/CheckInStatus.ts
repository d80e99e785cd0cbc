/** What the user may do while not checked in at the shop. */
interface CheckInRights {
  /** Draws the check-in button as active; a press of the inactive one explains itself. */
  enableCheckIn: boolean;
  enableJustifyAbsence: boolean;
  showJustifyAbsence: boolean;
}

/** How a shop stands to the user's check-in on one day of the itinerary. */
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
  /** The user's profile may justify absences. */
  showJustifyAbsence: boolean;
}
