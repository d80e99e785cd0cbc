export enum ScreenStates {
  LOADING = 0,
  /** The request succeeded, but there is nothing to show. */
  EMPTY = 1,
  DATA = 2,
  ERROR = 3,
  /** There are data, but none match the search. */
  EMPTY_RESULT = 4,
  /** The local store has never been filled by a sync. */
  EMPTY_NO_SYNC = 5,
}

export type ScreenState<Data> =
  | { state: ScreenStates.DATA; data: Data }
  | { state: Exclude<ScreenStates, ScreenStates.DATA>; data?: undefined };
