import { request } from 'node:http';
import { buffer } from 'node:stream/consumers';
import { getOperationAST, print, type DocumentNode } from 'graphql';
import { WebSocket } from 'ws';
import { createSurveyDocument } from '@/image_recognition/survey/graphql/documents/createSurveyDocument';
import { getSurveyProcessResult } from '@/image_recognition/survey/graphql/documents/getSurveyProcessResult';
import { onSurveyChangesDocument } from '@/image_recognition/survey/graphql/documents/onSurveyChangesDocument';
import { processSurveyDocument } from '@/image_recognition/survey/graphql/documents/processSurveyDocument';
import { requestPreProcessDocument } from '@/image_recognition/survey/graphql/documents/requestPreProcessDocument';
import { requestPreProcessLinksDocument } from '@/image_recognition/survey/graphql/documents/requestPreProcessLinksDocument';
import { StandInServers } from '../StandInServers';
import { createRecognitionServers } from './createRecognitionServers';
import { newSurvey } from './newSurvey';
import { PhotoStore } from './PhotoStore';
import { RecognitionService } from './RecognitionService';

const PHOTO = Uint8Array.of(0xff, 0xd8, 0, 1, 0x80, 0xff, 0xd9);
const item = { surveyPk: 'demo-u1', itemId: 1, itemType: 'CATEGORY' };

let service: RecognitionService;
let servers: StandInServers;

beforeEach(async () => {
  service = new RecognitionService();
  service.analysisMs = 0;
  servers = new StandInServers(createRecognitionServers(service));
  await servers.start();
});
afterEach(() => servers.stop());

/** Sends a request over a real connection, since `fetch` is replaced by `testNetwork` in tests. */
const send = (method: string, address: string, body?: Uint8Array | string) =>
  new Promise<{ status?: number; body: Buffer }>((resolve, reject) => {
    const url = new URL(address, `http://127.0.0.1:${servers.port}`).href;
    request(url, { method, headers: { 'x-api-key': 'stand-in-key' } }, async (response) =>
      resolve({ status: response.statusCode, body: await buffer(response) }),
    )
      .on('error', reject)
      .end(body);
  });

async function ask(document: DocumentNode, variables: object) {
  const operationName = getOperationAST(document)!.name!.value;
  const operation = JSON.stringify({ operationName, query: print(document), variables });
  const { body } = await send('POST', '/graphql', operation);
  return JSON.parse(String(body)).data[operationName];
}

/** Collects the frames of one subscription. */
async function listen() {
  const header = Buffer.from('{"x-api-key":"stand-in-key"}').toString('base64url');
  const socket = new WebSocket(`ws://127.0.0.1:${servers.port}/graphql/realtime`, [
    'graphql-ws',
    `header-${header}`,
  ]);
  const frames: { type: string; payload?: unknown }[] = [];
  const waiting = new Map<string, () => void>();
  socket.on('message', (text) => {
    const frame = JSON.parse(String(text));
    frames.push(frame);
    waiting.get(frame.type)?.();
  });
  const waitFor = (type: string) => new Promise<void>((resolve) => waiting.set(type, resolve));
  const tell = (frame: object) => socket.send(JSON.stringify(frame));

  await new Promise((resolve) => socket.on('open', resolve));
  tell({ type: 'connection_init' });
  await waitFor('ka');
  const data = JSON.stringify({ query: print(onSurveyChangesDocument), variables: item });
  tell({ type: 'start', id: '7', payload: { data } });
  await waitFor('start_ack');
  return { frames, waitFor, tell };
}

test('a survey goes from its key to its result over real connections', async () => {
  expect(await ask(createSurveyDocument, newSurvey)).toBe('demo-u1');
  expect(await ask(createSurveyDocument, newSurvey)).toBe('demo-u1');

  const { frames, waitFor, tell } = await listen();
  const { jobPk, imagesUrl } = await ask(requestPreProcessDocument, { ...item, images: 1 });
  const verdict = waitFor('data');
  expect(await send('PUT', imagesUrl[0], PHOTO)).toMatchObject({ status: 200 });
  await verdict;
  expect(frames.at(-1)?.payload).toMatchObject({
    data: { onSurveyChanges: { preProcessResult: { jobPk, status: 'PROCESSING' } } },
  });
  expect(await ask(requestPreProcessLinksDocument, { ...item, jobPk })).toMatchObject({
    status: 'CHECK_JOB',
  });

  const result = waitFor('data');
  const finished = {
    ...item,
    appVersion: '1',
    jobSequence: [{ jobPk, display: 1, module: 1 }],
    repliedAt: '2024-03-05T14:07:09.000Z',
  };
  expect(await ask(processSurveyDocument, finished)).toEqual({ status: 'OK' });
  expect(await ask(processSurveyDocument, finished)).toEqual({ status: 'CHECK_SURVEY' });
  await result;
  const { images, totalProducts } = await ask(getSurveyProcessResult, item);
  expect(totalProducts).toBeGreaterThan(0);
  expect((await send('GET', images[0])).body).toEqual(Buffer.from(PHOTO));

  const end = waitFor('complete');
  tell({ type: 'stop', id: '7' });
  await end;
});

test('the photo store takes only what it signed, and only for a while', () => {
  const address = 'http://store/photos/1.jpg';
  const signed = new PhotoStore(() => {}).sign(address);
  const put = (target: string) => new PhotoStore(() => {}).put(target, PHOTO);
  expect(put(signed)).toEqual({ status: 200 });
  expect(put(signed.replace('1.jpg', '2.jpg'))).toMatchObject({ status: 403 });

  jest.useFakeTimers({ now: Date.now() + 16 * 60_000 });
  expect(put(signed)).toMatchObject({
    status: 403,
    body: expect.stringContaining('<Message>Request has expired</Message>'),
  });
  jest.useRealTimers();
});

test('photos that wait for a verdict get one when the service judges by itself again', async () => {
  const tell = (verdict: object) => send('POST', '/recognition/verdicts', JSON.stringify(verdict));
  await tell({ byHand: true });
  await ask(createSurveyDocument, newSurvey);
  const { imagesUrl } = await ask(requestPreProcessDocument, { ...item, images: 1 });
  await send('PUT', imagesUrl[0], PHOTO);
  const [waiting] = service.getCompleteJobs();
  await tell({ byHand: false });
  const [judged] = service.getCompleteJobs();
  expect([waiting.status, judged.status]).toEqual(['NEW', 'PROCESSING']);
});

test('another process can make an operation fail and see what arrived', async () => {
  await send('POST', '/recognition', '{"createSurvey":"request lost"}');
  await expect(ask(createSurveyDocument, newSurvey)).rejects.toThrow('socket hang up');
  await send('POST', '/recognition', '{"createSurvey":"answer lost"}');
  await expect(ask(createSurveyDocument, newSurvey)).rejects.toThrow('socket hang up');
  expect(JSON.parse(String((await send('GET', '/recognition')).body))).toMatchObject({
    calls: [{ operation: 'createSurvey', variables: newSurvey }],
  });
});
