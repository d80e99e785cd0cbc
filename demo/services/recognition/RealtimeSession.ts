import { execute, parse } from 'graphql';
import type { SurveyItem } from '@/image_recognition/survey/graphql/documents/SurveyItem';
import { ConnectionLost, meetTrouble } from './meetTrouble';
import type { RecognitionService } from './RecognitionService';
import { recognitionSchema } from './recognitionSchema';

const KEEP_ALIVE_MS = 60_000;

interface Socket {
  /** The protocols that the client asks for; one of them carries its key. */
  protocols: readonly string[];
  send(frame: string): void;
  close(): void;
}

interface Frame {
  type: string;
  id?: string;
  payload?: { data: string };
}

/** One websocket's conversation in the real-time protocol of AWS AppSync. */
export class RealtimeSession {
  /** The functions that end the running subscriptions, by the subscriptions' ids. */
  private readonly subscriptions = new Map<string | undefined, () => void>();
  private keepAlive?: ReturnType<typeof setInterval>;

  constructor(
    private readonly service: RecognitionService,
    private readonly socket: Socket,
  ) {}

  receive(text: string): void {
    const { type, id, payload } = JSON.parse(text) as Frame;
    if (type === 'connection_init') this.acknowledge();
    if (type === 'start') void this.start(id, payload!.data);
    if (type === 'stop') {
      this.stop(id);
      this.send({ type: 'complete', id });
    }
  }

  /** Ends all subscriptions, because the websocket is closed. */
  end(): void {
    clearInterval(this.keepAlive);
    this.subscriptions.forEach((_, id) => this.stop(id));
  }

  private acknowledge(): void {
    if (!this.service.accepts(readApiKey(this.socket.protocols))) {
      const errors = [{ errorType: 'UnauthorizedException', errorCode: 401 }];
      this.send({ type: 'connection_error', payload: { errors } });
      this.socket.close();
      return;
    }
    this.send({ type: 'connection_ack', payload: { connectionTimeoutMs: 5 * KEEP_ALIVE_MS } });
    this.send({ type: 'ka' });
    this.keepAlive = setInterval(() => this.send({ type: 'ka' }), KEEP_ALIVE_MS);
  }

  private async start(id: string | undefined, data: string): Promise<void> {
    const { query, variables } = JSON.parse(data) as { query: string; variables: SurveyItem };
    const document = parse(query);
    const subscribe = () => {
      this.service.calls.push({ operation: 'onSurveyChanges', variables: { ...variables } });
      const stop = this.service.listen(variables, async (change) => {
        const payload = await execute({
          schema: recognitionSchema,
          document,
          variableValues: { ...variables },
          rootValue: { onSurveyChanges: change },
        });
        this.send({ type: 'data', id, payload });
      });
      this.subscriptions.set(id, stop);
      return { type: 'start_ack', id };
    };

    const errors = [{ errorType: 'InternalFailure', message: 'The stand-in was told to fail' }];
    try {
      const trouble = this.service.getTrouble('onSurveyChanges');
      const refuse = () => ({ type: 'error', id, payload: { errors } });
      this.send(await meetTrouble<object>(trouble, subscribe, refuse));
    } catch (error) {
      if (!(error instanceof ConnectionLost)) throw error;
      this.socket.close();
    }
  }

  private stop(id: string | undefined): void {
    this.subscriptions.get(id)?.();
    this.subscriptions.delete(id);
  }

  private send(frame: object): void {
    this.socket.send(JSON.stringify(frame));
  }
}

function readApiKey(protocols: readonly string[]): unknown {
  const header = protocols.find((one) => one.startsWith('header-'))?.slice('header-'.length);
  return header && JSON.parse(Buffer.from(header, 'base64url').toString())['x-api-key'];
}
