import { gunzipSync, gzipSync } from 'node:zlib';
import { type RawData, type WebSocket, WebSocketServer } from 'ws';
import { shops } from '../data/shops';
import { createPosSyncPages } from './createPosSyncPages';
import type { StandInService } from './StandInService';

const sockets = new WebSocketServer({ noServer: true });

/** The host's sync server: every message is gzipped JSON, and a login comes first. */
export const syncServer: StandInService = {
  path: '/sync',
  upgrade: (request, socket, head) => sockets.handleUpgrade(request, socket, head, serve),
};

function serve(socket: WebSocket): void {
  let isLoggedIn = false;
  const send = (message: object) => socket.send(gzipSync(JSON.stringify(message)));

  socket.on('message', (frame: RawData) => {
    const { type, payload } = JSON.parse(gunzipSync(frame as Buffer).toString());
    if (type === 'AUTH_ACTION') {
      isLoggedIn = Boolean(payload.accessToken || (payload.username && payload.password));
      send({ type, status: isLoggedIn ? 'SUCCESS' : 'DENIED' });
    } else if (type === 'POINT_OF_SALE_SYNC' && isLoggedIn) {
      createPosSyncPages(payload.id, shops).forEach(send);
    }
  });
}
