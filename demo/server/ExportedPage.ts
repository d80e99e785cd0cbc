import type { IncomingMessage, ServerResponse } from 'node:http';
import { extname } from 'node:path';
import type { Duplex } from 'node:stream';
import { WebSocketServer } from 'ws';
import type { Page } from './Page';
import { getWebBundle, type WebBundle } from './webBundle';

const CONTENT_TYPES: Record<string, string> = {
  '.css': 'text/css',
  '.gif': 'image/gif',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
};

/** The page as it was built at the start, for tests and measurements. */
export class ExportedPage implements Page {
  private readonly sockets = new WebSocketServer({ noServer: true });
  private files: WebBundle = new Map();

  async start(): Promise<void> {
    this.files = await getWebBundle();
  }

  getHtml(): Promise<string> {
    return Promise.resolve(String(this.files.get('/index.html')));
  }

  answer({ url = '/' }: IncomingMessage, response: ServerResponse): void {
    const { pathname } = new URL(url, 'http://localhost');
    const content = this.files.get(decodeURIComponent(pathname));
    if (!content) return void response.writeHead(404).end();
    const type = CONTENT_TYPES[extname(pathname)] ?? 'application/octet-stream';
    response.writeHead(200, { 'Content-Type': type, 'Cache-Control': 'no-cache' }).end(content);
  }

  /** Accepts the websocket without using it, since the page logs an error when it can't connect. */
  upgrade(request: IncomingMessage, socket: Duplex, head: Buffer): void {
    this.sockets.handleUpgrade(request, socket, head, () => {});
  }
}
