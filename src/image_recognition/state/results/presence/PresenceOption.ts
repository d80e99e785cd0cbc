export interface PresenceOption {
  label: string;
  /** What an item's `status` holds. */
  value: string;
  isPresent: boolean;
}
