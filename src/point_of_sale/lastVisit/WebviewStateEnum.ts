export enum WebviewStateEnum {
  LOADING = 0,
  LOADED = 1,
  /** Lasts until the user leaves the screen. */
  ERROR = 2,
}
