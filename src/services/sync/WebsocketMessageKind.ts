export enum WebsocketMessageKind {
  AUTH_SUCCESS,
  AUTH_ERROR,
  REGULAR_MESSAGE,
}
