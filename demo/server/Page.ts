import type { IncomingMessage, ServerResponse } from 'node:http';
import type { Duplex } from 'node:stream';

/** Where the stand-in host's page comes from. */
export interface Page {
  /** Prepares the page, and ends when the page can be used. */
  start(): Promise<void>;
  getHtml(): Promise<string>;
  /** Answers every request but that for the page itself. */
  answer(request: IncomingMessage, response: ServerResponse): void;
  /** Accepts the websocket on which a page in development waits for changed sources. */
  upgrade(request: IncomingMessage, socket: Duplex, head: Buffer): void;
}
