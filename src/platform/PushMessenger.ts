export interface PushMessage {
  data?: Record<string, string | object>;
  /** Everything else that came with the message. */
  [attribute: string]: unknown;
}

/** The phone keeps the app awake until the promise ends, as far as it lets a background app work. */
export type PushMessageHandler = (message: PushMessage) => Promise<void>;

export interface PushMessenger {
  /** May the app show notifications? Android asks for it since API level 33. */
  hasPermission(): Promise<boolean>;
  requestPermission(): Promise<boolean>;
  /** Can messages reach the device? */
  isRegistered(): boolean;
  register(): Promise<void>;
  /** The device's address for messages. */
  getToken(): Promise<string>;
  handleInForeground(handler: PushMessageHandler): void;
  handleInBackground(handler: PushMessageHandler): void;
}
