import { TestSocket } from './TestSocket';

export interface TestRequest {
  method: string;
  url: string;
  headers: Record<string, string>;
  /** The parsed JSON, or the bytes of a photo. */
  body: unknown;
}

export interface TestAnswer {
  status?: number;
  headers?: Record<string, string>;
  /** The answer's body. Texts and streams are sent as they are, anything else as JSON. */
  body?: unknown;
}

type Respond = (request: TestRequest) => TestAnswer | Promise<TestAnswer>;

interface Rule {
  method: string;
  urlPart: string;
  respond: Respond;
}

interface SocketServer {
  urlPart: string;
  serve(socket: TestSocket): void;
}

const sockets: TestSocket[] = [];
const requests: TestRequest[] = [];
let rules: Rule[] = [];
let servers: SocketServer[] = [];

/**
 * The network as unit tests see it: every `fetch` and every websocket of the module ends here.
 * Installed before a test file loads any module code, and empty again before each test.
 */
export const testNetwork = {
  /** Every request that the module made, oldest first. */
  requests,
  /** Every websocket that the module opened, oldest first. */
  sockets,

  /**
   * From now on, requests of this method whose address contains `urlPart` get this answer; the
   * latest rule wins. A function that throws breaks the connection; one that never ends is a silent
   * server.
   */
  answer(method: string, urlPart: string, answer: TestAnswer | Respond): void {
    rules.unshift({
      method,
      urlPart,
      respond: typeof answer === 'function' ? answer : () => answer,
    });
  },

  /** From now on, this server accepts the websockets whose address contains `urlPart`. */
  serve(urlPart: string, serve: SocketServer['serve']): void {
    servers.unshift({ urlPart, serve });
  },

  reset(): void {
    rules = [];
    servers = [];
    requests.length = 0;
    sockets.length = 0;
  },
};

async function answerRequest(input: RequestInfo | URL, init?: RequestInit): Promise<Response> {
  const sent = new Request(input, init);
  const request: TestRequest = {
    method: sent.method,
    url: sent.url,
    headers: Object.fromEntries(sent.headers.entries()),
    body: await readBody(sent),
  };
  requests.push(request);

  const rule = rules.find(
    ({ method, urlPart }) => method === request.method && request.url.includes(urlPart),
  );
  if (!rule) throw new TypeError(`No server answers ${request.method} ${request.url}.`);
  const {
    status = 200,
    headers,
    body,
  } = await Promise.race([rule.respond(request), waitForAbort(sent.signal)]);
  const isRaw = typeof body === 'string' || body === undefined || body instanceof ReadableStream;
  return new Response(isRaw ? body : JSON.stringify(body), {
    status,
    headers: { ...(!isRaw && { 'Content-Type': 'application/json' }), ...headers },
  });
}

async function readBody(request: Request): Promise<unknown> {
  if (request.headers.get('Content-Type')?.startsWith('image/')) {
    return new Uint8Array(await request.arrayBuffer());
  }
  const text = await request.text();
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

const waitForAbort = (signal: AbortSignal): Promise<never> =>
  new Promise((_, reject) => {
    const abort = () => reject(signal.reason);
    if (signal.aborted) abort();
    else signal.addEventListener('abort', abort);
  });

globalThis.fetch = answerRequest;
globalThis.WebSocket = class extends TestSocket {
  constructor(url: string, protocols?: string | string[]) {
    super(url, protocols);
    sockets.push(this);
    const server = servers.find(({ urlPart }) => url.includes(urlPart));
    // Waits until the code that opens the socket has added its listeners.
    void Promise.resolve().then(() => server?.serve(this));
  }
} as unknown as typeof WebSocket;
