/** A websocket for tests, which play the server's side themselves. */
export class TestSocket extends EventTarget {
  readyState = 0;
  binaryType = 'blob';
  onopen: ((event: Event) => void) | null = null;
  onmessage: ((event: Event) => void) | null = null;
  onerror: ((event: Event) => void) | null = null;
  onclose: ((event: Event) => void) | null = null;
  /** Runs for each message of the module, for a stand-in server that answers by itself. */
  onsend: ((data: unknown) => void) | null = null;
  /** The module's messages, oldest first. */
  readonly sent: unknown[] = [];

  constructor(
    readonly url: string,
    readonly protocols?: string | string[],
  ) {
    super();
  }

  send(data: unknown): void {
    if (this.readyState === 0) throw new Error('The socket is still connecting.');
    // As in a browser, messages over a closed socket are lost without an error.
    if (this.readyState !== 1) return;
    this.sent.push(data);
    this.onsend?.(data);
  }

  close(): void {
    if (this.readyState > 1) return;
    this.readyState = 2;
    void Promise.resolve().then(() => this.drop(1000));
  }

  /** Opens the connection, as the server does when it accepts it. */
  accept(): void {
    this.readyState = 1;
    this.tell('open');
  }

  /** Delivers a message from the server. */
  receive(data: unknown): void {
    this.tell('message', { data });
  }

  fail(message: string): void {
    this.tell('error', { message });
  }

  /** Ends the connection, whichever side wanted that. */
  drop(code = 1006, reason = ''): void {
    if (this.readyState === 3) return;
    this.readyState = 3;
    this.tell('close', { code, reason });
  }

  private tell(type: 'open' | 'message' | 'error' | 'close', details: object = {}): void {
    const event = Object.assign(new Event(type), details);
    this[`on${type}`]?.(event);
    this.dispatchEvent(event);
  }
}
