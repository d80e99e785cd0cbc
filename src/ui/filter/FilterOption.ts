export interface FilterOption {
  id: string | number;
  title: string;
  /** Whether the option is chosen. */
  focused?: boolean;
}
