import type { AccessInfoModule } from '@/services/host/contract';
import { Logger } from '@/services/host/hostModules';
import { openSyncSocket, WebsocketState } from '@/services/sync/openSyncSocket';

/** Holds the only socket to the sync server. A lost socket is replaced when it is next needed. */
export class WebsocketConnection {
  private static instance?: WebsocketConnection;
  /** The socket that is being opened, for which all callers wait together. */
  private static attempt?: Promise<WebSocket>;

  private constructor(
    private socket: WebSocket,
    private readonly accessInfo: AccessInfoModule,
  ) {}

  static getInstanceIfExists(): WebsocketConnection | undefined {
    return this.instance;
  }

  static async getInstance(accessInfo: AccessInfoModule): Promise<WebsocketConnection> {
    if (this.instance) return this.instance;
    const socket = await this.connect(accessInfo);
    return (this.instance ??= new WebsocketConnection(socket, accessInfo));
  }

  async getConnection(): Promise<WebSocket> {
    if (this.isClosed()) this.socket = await WebsocketConnection.connect(this.accessInfo);
    return this.socket;
  }

  forceClose(): void {
    if (this.isClosed()) {
      Logger.logDebug('[RN] forcing closing websocket, but it is already closed');
      return;
    }
    this.socket.close();
    Logger.logDebug('[RN] forcing closing websocket');
  }

  private static connect(accessInfo: AccessInfoModule): Promise<WebSocket> {
    this.attempt ??= openSyncSocket(accessInfo).finally(() => (this.attempt = undefined));
    return this.attempt;
  }

  private isClosed(): boolean {
    return this.socket.readyState >= WebsocketState.CLOSING;
  }
}
