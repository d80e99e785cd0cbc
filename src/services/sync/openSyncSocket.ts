import type { AccessInfoModule, AccessRecord } from '@/services/host/contract';
import { Logger } from '@/services/host/hostModules';
import { isSameAccount } from '@/services/isSameAccount';
import { createLoginMessage } from '@/services/sync/createLoginMessage';
import { getSyncAddress } from '@/services/sync/getSyncAddress';
import { compressMessage } from '@/services/sync/messageCompression';
import { receiveFrame, WebsocketMessageKind } from '@/services/sync/receiveFrame';

/** The ready states after which a socket can't be used any more. */
export enum WebsocketState {
  CLOSING = 2,
  CLOSED = 3,
}

/**
 * A refused login may be followed by a successful one, so the attempt ends only after this time.
 */
const ATTEMPT_LIMIT_MS = 30_000;

/** Opens a socket to the tenant's sync server and logs the user in. */
export async function openSyncSocket(accessInfo: AccessInfoModule): Promise<WebSocket> {
  const access = await accessInfo.currentAccess();
  const socket = await logIn(access);
  // The user may have changed meanwhile: the new user's messages must not go out under this login.
  if (!isSameAccount(access, await accessInfo.currentAccess())) socket.close();
  if (socket.readyState >= WebsocketState.CLOSING) {
    throw new Error('The connection closed right after the login.');
  }
  return socket;
}

function logIn(access: AccessRecord): Promise<WebSocket> {
  const login = compressMessage(createLoginMessage(access));
  const socket = new WebSocket(getSyncAddress(access.client));
  socket.binaryType = 'arraybuffer';

  return new Promise((resolve, reject) => {
    const limit = setTimeout(() => {
      reject(new Error('The login was not confirmed in time.'));
      socket.close();
    }, ATTEMPT_LIMIT_MS);

    socket.onopen = () => {
      Logger.logDebug('[RN] websocket opened');
      socket.send(login);
    };
    socket.onmessage = ({ data }) => {
      if (receiveFrame(data) !== WebsocketMessageKind.AUTH_SUCCESS) return;
      Logger.logDebug('[RN] websocket auth success');
      clearTimeout(limit);
      resolve(socket);
    };
    socket.onerror = (event) => {
      Logger.logDebug(`[RN] websocket onerror ${(event as ErrorEvent).message}`);
    };
    socket.onclose = ({ code, reason }) => {
      Logger.logDebug(`[RN] websocket onclose ${code}, ${reason}`);
      clearTimeout(limit);
      reject(new Error('The connection closed before the login succeeded.'));
    };
  });
}
