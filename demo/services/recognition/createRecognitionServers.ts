import type { IncomingMessage, ServerResponse } from 'node:http';
import { buffer } from 'node:stream/consumers';
import { WebSocketServer } from 'ws';
import { readJson, sendJson } from '../jsonBody';
import type { StandInService } from '../StandInService';
import { ConnectionLost, type Trouble } from './meetTrouble';
import { RealtimeSession } from './RealtimeSession';
import type { RecognitionService } from './RecognitionService';

interface VerdictRequest {
  /** The photographed module to judge; without it, `problems` is for all later modules. */
  jobPk?: string;
  /** The `ValidationProblems` of the photos; an empty list accepts them. */
  problems?: string[];
  /** Whether later modules wait until a request judges them. */
  byHand?: boolean;
}

const sockets = new WebSocketServer({ noServer: true });

/** The recognition service, its photo store, and addresses for tests in other processes. */
export function createRecognitionServers(service: RecognitionService): StandInService[] {
  let troubles: Record<string, Trouble> = {};
  return [
    {
      path: '/graphql',
      handle: (request, response) =>
        breakWhenLost(response, async () => {
          if (!service.accepts(request.headers['x-api-key'])) {
            const errors = [{ errorType: 'UnauthorizedException' }];
            return sendJson(response, 401, { errors });
          }
          const operation = (await readJson(request)) as never;
          sendJson(response, 200, await service.answer(operation, getOrigin(request)));
        }),
      upgrade: (request, socket, head) =>
        sockets.handleUpgrade(request, socket, head, (client) => {
          const session = new RealtimeSession(service, {
            protocols: request.headers['sec-websocket-protocol']?.split(/, */) ?? [],
            send: (frame) => client.send(frame),
            close: () => client.close(),
          });
          client.on('message', (frame) => session.receive(String(frame)));
          client.on('close', () => session.end());
        }),
    },
    {
      path: '/photos/',
      handle: (request, response) =>
        breakWhenLost(response, async () => {
          const address = `${getOrigin(request)}${request.url}`;
          if (request.method === 'PUT') {
            const { status, body } = await service.putPhoto(address, await buffer(request));
            response.writeHead(status, { 'Content-Type': 'application/xml' }).end(body);
            return;
          }
          const photo = service.photoStore.photos.get(address);
          response.writeHead(photo ? 200 : 404, { 'Content-Type': 'image/jpeg' }).end(photo);
        }),
    },
    {
      path: '/recognition/verdicts',
      handle: async (request, response) => {
        const { jobPk, problems, byHand } = (await readJson(request)) as VerdictRequest;
        if (byHand) service.isJudgedByHand = true;
        else if (byHand === false) service.judgeWaiting();
        if (jobPk) service.judge(jobPk, problems);
        else if (problems) service.problems = problems;
        sendJson(response, 200, service.getCompleteJobs());
      },
    },
    {
      path: '/recognition',
      handle: async (request, response) => {
        if (request.method === 'POST') {
          troubles = (await readJson(request)) as Record<string, Trouble>;
          service.getTrouble = (operation) => troubles[operation] ?? troubles.all;
        }
        const { calls, processed, edits, photoStore, isJudgedByHand: byHand } = service;
        const photos = [...photoStore.photos.keys()];
        const jobs = service.getCompleteJobs();
        sendJson(response, 200, { calls, processed, edits, photos, jobs, troubles, byHand });
      },
    },
  ];
}

const getOrigin = ({ headers }: IncomingMessage) => `http://${headers.host}`;

async function breakWhenLost(response: ServerResponse, work: () => Promise<void>): Promise<void> {
  try {
    await work();
  } catch (error) {
    if (!(error instanceof ConnectionLost)) throw error;
    response.destroy();
  }
}
