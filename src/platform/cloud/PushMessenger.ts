export interface PushMessage {
  data?: Record<string, string | object>;
  /** Further attributes of the message. */
  [attribute: string]: unknown;
}

/** The phone tries to keep the app awake until the returned promise ends. */
export type PushMessageHandler = (message: PushMessage) => Promise<void>;

export interface PushMessenger {
  /** Whether the app may show notifications; Android asks the user since API level 33. */
  hasPermission(): Promise<boolean>;
  requestPermission(): Promise<boolean>;
  /** Whether messages can reach the device. */
  isRegistered(): boolean;
  register(): Promise<void>;
  /** The device's address for messages. */
  getToken(): Promise<string>;
  handleInForeground(handler: PushMessageHandler): void;
  handleInBackground(handler: PushMessageHandler): void;
}
