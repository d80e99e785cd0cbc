import { ApolloLink, Observable } from '@apollo/client';
import { print } from 'graphql';
import { auditLog } from '@/image_recognition/state/audit/auditLog';
import { LoggerModules } from '@/image_recognition/state/audit/LoggerModules';
import { getRealtimeUrl } from '@/image_recognition/survey/graphql/links/getRealtimeUrl';
import { safeJsonParse } from '@/platform/json';

const HANDSHAKE_LIMIT_MS = 15_000;
const DEFAULT_KEEP_ALIVE_LIMIT_MS = 300_000;
/** Each socket carries a single subscription, but AppSync wants an id all the same. */
const ID = '1';

/** A message of AWS AppSync. */
interface Frame {
  type: string;
  payload?: ApolloLink.Result & {
    connectionTimeoutMs?: number;
    errors?: readonly { errorType?: string; message?: string }[];
  };
}

/**
 * Carries subscriptions over AWS AppSync's real-time protocol. Each has a websocket of its own, so
 * that nothing is left when it ends, even if the socket was still connecting. AWS's own link fails
 * in that case; it also needs a `Buffer`, which phones and browsers lack.
 */
export const createRealtimeLink = (url: string, apiKey: string): ApolloLink =>
  new ApolloLink(
    ({ query, variables, getContext }) =>
      new Observable((observer) => {
        const authorization = { host: new URL(url).host, 'x-api-key': apiKey };
        // The key is in the list of protocols, not in the address, which servers write into their
        // logs.
        const socket = new WebSocket(getRealtimeUrl(url), [
          'graphql-ws',
          `header-${toBase64Url(JSON.stringify(authorization))}`,
        ]);
        const send = (frame: object) => socket.send(JSON.stringify(frame));
        const fail = (reason: string) => observer.error(new Error(reason));

        let silenceLimit = HANDSHAKE_LIMIT_MS;
        let keepAliveLimit = DEFAULT_KEEP_ALIVE_LIMIT_MS;
        let timer: ReturnType<typeof setTimeout>;
        const expectFrame = () => {
          clearTimeout(timer);
          timer = setTimeout(
            () => fail(`No message from the service for ${silenceLimit} ms`),
            silenceLimit,
          );
        };
        expectFrame();

        socket.onopen = () => send({ type: 'connection_init' });
        socket.onclose = () => fail('Connection closed');
        socket.onmessage = ({ data }) => {
          const frame = safeJsonParse(data) as Frame | undefined;
          if (!frame?.type) {
            auditLog(LoggerModules.IR_NETWORK).error('The service sent a message that is no JSON');
            return;
          }
          const { type, payload } = frame;
          switch (type) {
            case 'connection_ack':
              keepAliveLimit = payload?.connectionTimeoutMs ?? keepAliveLimit;
              send({
                type: 'start',
                id: ID,
                payload: {
                  data: JSON.stringify({ query: print(query), variables }),
                  extensions: { authorization },
                },
              });
              break;
            case 'start_ack':
              silenceLimit = keepAliveLimit;
              getContext().onAcknowledged?.();
              break;
            case 'data':
              if (payload) observer.next(payload);
              break;
            case 'connection_error':
            case 'error':
              return fail(`Connection failed: ${JSON.stringify(payload?.errors)}`);
            case 'complete':
              // The app didn't ask for the end and still waits for events.
              return fail('The service ended the subscription');
          }
          expectFrame();
        };

        return () => {
          clearTimeout(timer);
          socket.close();
        };
      }),
  );

const toBase64Url = (text: string) =>
  btoa(text).replaceAll('+', '-').replaceAll('/', '_').replace(/=+$/, '');
