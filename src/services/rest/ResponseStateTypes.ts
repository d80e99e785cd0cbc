export enum ResponseStateTypes {
  SUCCESS,
  SERVER_ERROR,
  CLIENT_ERROR,
  UNKNOWN_ERROR,
}
