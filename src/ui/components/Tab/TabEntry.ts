export interface TabEntry {
  /** Unique within the strip. */
  key: string;
  /** The entry's position in the list; the strip scrolls by it. */
  index: number;
  title: string;
  /** Marks the tab with a dot while another one is active. */
  notification?: boolean;
}
