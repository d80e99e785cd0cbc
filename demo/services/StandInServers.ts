import { createServer, type IncomingMessage, type Server, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import type { Duplex } from 'node:stream';
import { sendJson } from './jsonBody';
import type { StandInService } from './StandInService';

/**
 * All services behind one loopback port. `stop` really closes the port, so the module behaves as it
 * does without a network. `start` opens the same port again.
 */
export class StandInServers {
  port = 0;
  private server?: Server;
  private readonly sockets = new Set<Duplex>();

  constructor(private readonly services: StandInService[]) {}

  async start(): Promise<void> {
    if (this.server) return;
    const server = createServer((request, response) => this.answer(request, response));
    this.server = server;
    server.on('connection', (socket) => {
      this.sockets.add(socket);
      socket.on('close', () => this.sockets.delete(socket));
    });
    server.on('upgrade', (request, socket, head) => {
      const service = this.services.find((one) => one.upgrade && belongsTo(one, request));
      if (service) service.upgrade?.(request, socket, head);
      else socket.end('HTTP/1.1 404 Not Found\r\nConnection: close\r\n\r\n');
    });
    await new Promise<void>((resolve, reject) => {
      server.once('error', reject);
      server.listen(this.port, '127.0.0.1', resolve);
    });
    this.port = (server.address() as AddressInfo).port;
  }

  async stop(): Promise<void> {
    const { server } = this;
    if (!server) return;
    this.server = undefined;
    const closed = new Promise((resolve) => server.close(resolve));
    this.sockets.forEach((socket) => socket.destroy());
    await closed;
  }

  private async answer(request: IncomingMessage, response: ServerResponse): Promise<void> {
    allowOtherOrigins(request, response);
    if (request.method === 'OPTIONS') {
      response.writeHead(204).end();
      return;
    }
    const service = this.services.find((one) => one.handle && belongsTo(one, request));
    try {
      if (service) await service.handle?.(request, response);
      else sendJson(response, 404, { error: 'not_found' });
    } catch (error) {
      console.error(`${request.method} ${request.url} failed:`, error);
      if (response.headersSent) response.destroy();
      else sendJson(response, 500, { error: 'stand_in_server_failed' });
    }
  }
}

function belongsTo(service: StandInService, request: IncomingMessage): boolean {
  return (request.url ?? '/').startsWith(service.path);
}

/** Lets the page, which comes from another port, read the answers. Phones don't ask for this. */
function allowOtherOrigins(request: IncomingMessage, response: ServerResponse): void {
  response.setHeader('Access-Control-Allow-Origin', '*');
  response.setHeader('Access-Control-Expose-Headers', '*');
  response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT, PATCH, DELETE');
  const wanted = request.headers['access-control-request-headers'];
  if (wanted) response.setHeader('Access-Control-Allow-Headers', wanted);
}
