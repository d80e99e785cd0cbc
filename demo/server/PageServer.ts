import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { StandInServers } from '../services/StandInServers';
import type { Page } from './Page';

/** Serves the stand-in host's page, and two addresses that start and stop the servers behind it. */
export class PageServer {
  private readonly server: Server;

  constructor(
    private readonly servers: StandInServers,
    private readonly page: Page,
  ) {
    this.server = createServer((request, response) => {
      this.answer(request, response).catch((error) => {
        response.writeHead(500, { 'Content-Type': 'text/plain; charset=utf-8' });
        response.end(String(error instanceof Error ? error.message : error));
      });
    });
    this.server.on('upgrade', (request, socket, head) => page.upgrade(request, socket, head));
  }

  async listen(port: number): Promise<number> {
    await new Promise<void>((resolve, reject) => {
      this.server.once('error', reject);
      this.server.listen(port, '127.0.0.1', resolve);
    });
    return (this.server.address() as AddressInfo).port;
  }

  private async answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
    const { pathname } = new URL(request.url ?? '/', 'http://localhost');
    if (request.method === 'POST' && pathname.startsWith('/servers/')) {
      if (pathname === '/servers/stop') await this.servers.stop();
      else if (pathname === '/servers/start') await this.servers.start();
      else return void response.writeHead(404).end();
      return void response.writeHead(204).end();
    }
    if (pathname === '/') return this.sendHtml(response);
    return this.page.answer(request, response);
  }

  private async sendHtml(response: ServerResponse): Promise<void> {
    const html = await this.page.getHtml();
    const head = `<link rel="icon" href="data:," />
    <script>window.mirvoServers = 'localhost:${this.servers.port}'</script>
  </head>`;
    response.writeHead(200, {
      'Content-Type': 'text/html; charset=utf-8',
      'Cache-Control': 'no-cache',
    });
    response.end(html.replace('</head>', head));
  }
}
