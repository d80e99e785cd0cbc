/** The actions of the buttons at the bottom of a shop's home. */
export interface FooterActions {
  task: () => void;
  report: () => void;
  justify: () => void;
  checkin: () => void;
  checkout: () => void;
  addToItinerary: () => void;
  /** Explains that the user has to check out of another shop first. */
  showCheckInAnotherPosMessage: () => void;
  /** Explains that the shop is not to be visited today. */
  showJustifiedAbsenceMessage: () => void;
}
