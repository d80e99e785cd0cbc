export enum WebviewStateEnum {
  LOADING = 0,
  LOADED = 1,
  /** A final state: only leaving the screen ends it. */
  ERROR = 2,
}
