export interface PhotoProblem {
  key: string;
  /** How many photos have it. */
  count: number;
}

export interface PhotoAlertExample {
  key: string;
  example: ExamplePhoto;
}

export interface ExamplePhoto {
  url: string;
  date: string;
  /** The shop, as the cloud names it. */
  pos: string;
}

/** How the promoter's photos of one week fared. */
export interface DashData {
  badImages: number;
  goodImages: number;
  totalPos: number;
  problems: PhotoProblem[];
  examples: PhotoAlertExample[];
}

export interface HistoryEntry {
  /** "yyyy-MM-dd". */
  date: string;
  /** The share of good photos, from 0 to 1. */
  score: number;
}

export interface HistoryData {
  history: HistoryEntry[];
}

export interface Dashboard {
  dashData: DashData | null;
  historyData: HistoryData | null;
}
