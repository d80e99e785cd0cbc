import { Logger } from '@/services/host/hostModules';
import { WebsocketConnection } from '@/services/sync/WebsocketConnection';

export async function disconnect(): Promise<void> {
  const connection = WebsocketConnection.getInstanceIfExists();
  if (!connection) {
    Logger.logDebug('[RN] trying to disconnect, but it is not connected. Returning.');
    return;
  }
  try {
    connection.forceClose();
  } catch {
    Logger.logDebug('[RN] Websocket unavailable, while trying to close it');
  }
}
