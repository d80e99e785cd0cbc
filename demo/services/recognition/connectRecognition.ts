import { testNetwork } from '../testNetwork';
import { RealtimeSession } from './RealtimeSession';
import { RecognitionService } from './RecognitionService';

/** A new recognition service that answers the module's requests until the test ends. */
export function connectRecognition(): RecognitionService {
  const service = new RecognitionService();

  testNetwork.answer('POST', '/graphql', async ({ url, headers, body }) =>
    service.accepts(headers['x-api-key'])
      ? { body: await service.answer(body as never, new URL(url).origin) }
      : { status: 401 },
  );
  testNetwork.answer('PUT', '/photos/', ({ url, body }) =>
    service.putPhoto(url, body as Uint8Array),
  );
  testNetwork.serve('/graphql', (socket) => {
    const session = new RealtimeSession(service, {
      protocols: [socket.protocols ?? []].flat(),
      send: (frame) => socket.receive(frame),
      close: () => socket.drop(),
    });
    socket.onsend = (frame) => session.receive(frame as string);
    socket.addEventListener('close', () => session.end());
    socket.accept();
  });
  return service;
}
