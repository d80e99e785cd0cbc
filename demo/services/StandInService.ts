import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Duplex } from 'node:stream';

/** One of the servers that the module speaks to; all of them share one address. */
export interface StandInService {
  /** The service gets every request whose path begins with this; the first that fits wins. */
  path: string;
  handle?(request: IncomingMessage, response: ServerResponse): void | Promise<void>;
  /** Takes a websocket. */
  upgrade?(request: IncomingMessage, socket: Duplex, head: Buffer): void;
}
