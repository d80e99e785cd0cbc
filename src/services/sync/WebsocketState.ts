/** The ready states after which a socket can't be used any more. */
export enum WebsocketState {
  CLOSING = 2,
  CLOSED = 3,
}
