import { getErrorMessage } from '@/services/getErrorMessage';
import { noticeAccount } from '@/services/noticeAccount';
import { AccessInfo, Logger } from '@/services/host/hostModules';
import { compressMessage } from '@/services/sync/messageCompression';
import { messageHandlers } from '@/services/sync/messageHandlers';
import { WebsocketConnection } from '@/services/sync/WebsocketConnection';

/** Sends one message to the sync server; whoever handles its type hears when that fails. */
export async function sendApiMessage(type: string, payload: unknown): Promise<void> {
  const reportFailure = () => messageHandlers.get(type)?.fail(payload);

  try {
    noticeAccount(await AccessInfo.currentAccess());
    const connection = await WebsocketConnection.getInstance(AccessInfo);
    const socket = await connection.getConnection();
    const text = JSON.stringify({ type, payload });
    socket.send(compressMessage(text));
    socket.addEventListener('close', reportFailure);
    Logger.logDebug(`[RN] websocket sending: ${text}`);
  } catch (error) {
    Logger.logDebug(
      `[RN] Websocket unavailable. Message not sent: ${type}. Error: ${getErrorMessage(error)}`,
    );
    reportFailure();
  }
}
