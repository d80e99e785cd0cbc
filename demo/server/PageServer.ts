import { readFile } from 'node:fs/promises';
import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname, join, normalize } from 'node:path';
import { WebSocketServer } from 'ws';
import type { StandInServers } from '../services/StandInServers';
import { getWebBundle } from './webBundle';

const CONTENT_TYPES: Record<string, string> = {
  '.css': 'text/css',
  '.gif': 'image/gif',
  '.html': 'text/html; charset=utf-8',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
};

/** Serves the stand-in host's page, and the switch for the servers behind it. */
export class PageServer {
  private readonly server: Server;
  private readonly sockets = new WebSocketServer({ noServer: true });
  private folder = '';

  /** A reload shows the sources as they are now, unless the first build is to be kept. */
  constructor(
    private readonly servers: StandInServers,
    private readonly keepsPage: boolean,
  ) {
    this.server = createServer((request, response) => {
      this.answer(request, response).catch((error) => {
        response.writeHead(500, { 'Content-Type': 'text/plain; charset=utf-8' });
        response.end(String(error instanceof Error ? error.message : error));
      });
    });
    // A development page waits for news from its bundler, and logs errors when nobody listens.
    this.server.on('upgrade', (request, socket, head) =>
      this.sockets.handleUpgrade(request, socket, head, () => {}),
    );
  }

  async listen(port: number): Promise<number> {
    await new Promise<void>((resolve, reject) => {
      this.server.once('error', reject);
      this.server.listen(port, '127.0.0.1', resolve);
    });
    return (this.server.address() as AddressInfo).port;
  }

  async build(): Promise<void> {
    this.folder = await getWebBundle();
  }

  private async answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const { pathname } = new URL(request.url ?? '/', 'http://localhost');
    if (request.method === 'POST') {
      if (pathname === '/servers/stop') await this.servers.stop();
      else if (pathname === '/servers/start') await this.servers.start();
      else return void response.writeHead(404).end();
      return void response.writeHead(204).end();
    }
    if (pathname === '/') return this.sendPage(response);
    return this.sendFile(pathname, response);
  }

  private async sendPage(response: ServerResponse): Promise<void> {
    if (!this.folder || !this.keepsPage) await this.build();
    const page = await readFile(join(this.folder, 'index.html'), 'utf8');
    const head = `<link rel="icon" href="data:," />
    <script>window.mirvoServers = 'localhost:${this.servers.port}'</script>
  </head>`;
    this.send(response, '.html', page.replace('</head>', head));
  }

  private async sendFile(pathname: string, response: ServerResponse): Promise<void> {
    const file = join(this.folder, normalize(decodeURIComponent(pathname)));
    const content = await readFile(file).catch(() => undefined);
    if (content) this.send(response, extname(file), content);
    else response.writeHead(404).end();
  }

  private send(response: ServerResponse, extension: string, content: string | Buffer): void {
    response.writeHead(200, {
      'Content-Type': CONTENT_TYPES[extension] ?? 'application/octet-stream',
      'Cache-Control': 'no-cache',
    });
    response.end(content);
  }
}
