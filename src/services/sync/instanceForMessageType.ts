import { Logger } from '@/services/host/hostModules';
import { messageHandlers } from '@/services/sync/messageHandlers';

/** Hands a message to the handler of its type. */
export function instanceForMessageType(message: { type: string }, text: string): void {
  const handler = messageHandlers.get(message.type);
  if (handler) handler.receive(text, message);
  else Logger.logDebug(`Service not found: ${message.type}`);
}
