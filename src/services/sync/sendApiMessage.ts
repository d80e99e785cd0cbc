import { getErrorMessage } from '@/services/getErrorMessage';
import { noticeAccount } from '@/services/noticeAccount';
import { AccessInfo, Logger } from '@/services/host/hostModules';
import { compressMessage } from '@/services/sync/messageCompression';
import { messageHandlers } from '@/services/sync/messageHandlers';
import { WebsocketConnection } from '@/services/sync/WebsocketConnection';

/** For each type of message, stops waiting for the loss of the socket that carried the last one. */
const endWatch = new Map<string, () => void>();

/** Sends a message to the sync server. The handler of its type is told when that fails. */
export async function sendApiMessage(type: string, payload: unknown): Promise<void> {
  const reportFailure = () => messageHandlers.get(type)?.fail(payload);

  try {
    noticeAccount(await AccessInfo.currentAccess());
    const connection = await WebsocketConnection.getInstance(AccessInfo);
    const socket = await connection.getConnection();
    const text = JSON.stringify({ type, payload });
    socket.send(compressMessage(text));
    endWatch.get(type)?.();
    socket.addEventListener('close', reportFailure);
    endWatch.set(type, () => socket.removeEventListener('close', reportFailure));
    Logger.logDebug(`[RN] websocket sending: ${text}`);
  } catch (error) {
    Logger.logDebug(
      `[RN] Websocket unavailable. Message not sent: ${type}. Error: ${getErrorMessage(error)}`,
    );
    reportFailure();
  }
}
