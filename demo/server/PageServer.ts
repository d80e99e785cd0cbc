import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { extname } from 'node:path';
import { WebSocketServer } from 'ws';
import type { StandInServers } from '../services/StandInServers';
import { getWebBundle, type WebBundle } from './webBundle';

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
  private page?: WebBundle;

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

  async build(): Promise<WebBundle> {
    return (this.page = await getWebBundle());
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
    const files = this.page && this.keepsPage ? this.page : await this.build();
    const page = String(files.get('/index.html'));
    const head = `<link rel="icon" href="data:," />
    <script>window.mirvoServers = 'localhost:${this.servers.port}'</script>
  </head>`;
    this.send(response, '.html', page.replace('</head>', head));
  }

  private sendFile(pathname: string, response: ServerResponse): void {
    const content = this.page?.get(decodeURIComponent(pathname));
    if (content) this.send(response, extname(pathname), content);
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
