/** A websocket whose other end the test plays. */
export class TestSocket extends EventTarget {
  readyState = 0;
  binaryType = 'blob';
  onopen: ((event: Event) => void) | null = null;
  onmessage: ((event: Event) => void) | null = null;
  onerror: ((event: Event) => void) | null = null;
  onclose: ((event: Event) => void) | null = null;
  /** The ear of a server that answers by itself. */
  onsend: ((data: unknown) => void) | null = null;
  /** What the module sent, oldest first. */
  readonly sent: unknown[] = [];

  constructor(
    readonly url: string,
    readonly protocols?: string | string[],
  ) {
    super();
  }

  send(data: unknown): void {
    if (this.readyState === 0) throw new Error('The socket is still connecting.');
    // As in a browser, whatever is sent over a closed socket is gone without a word.
    if (this.readyState !== 1) return;
    this.sent.push(data);
    this.onsend?.(data);
  }

  close(): void {
    if (this.readyState > 1) return;
    this.readyState = 2;
    void Promise.resolve().then(() => this.drop(1000));
  }

  /** The server takes the connection. */
  accept(): void {
    this.readyState = 1;
    this.tell('open');
  }

  /** A frame from the server. */
  receive(data: unknown): void {
    this.tell('message', { data });
  }

  fail(message: string): void {
    this.tell('error', { message });
  }

  /** The connection is gone, whoever ended it. */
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
