export interface TabEntry {
  key: string;
  /** The entry's position in the list, to which the strip scrolls. */
  index: number;
  title: string;
  /** Marks the tab with a dot while another one is active. */
  notification?: boolean;
}
