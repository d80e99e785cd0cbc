import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Duplex } from 'node:stream';

/** One of the servers that the module speaks to; all of them share one address. */
export interface StandInService {
  /** The beginning of the paths that the service answers. The first service that fits wins. */
  path: string;
  handle?(request: IncomingMessage, response: ServerResponse): void | Promise<void>;
  /** Accepts a websocket. */
  upgrade?(request: IncomingMessage, socket: Duplex, head: Buffer): void;
}
