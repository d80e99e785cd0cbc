import { testHost } from '@demo/host/testHost';
import { createPosSyncPages } from '@demo/services/createPosSyncPages';
import { gunzipSync, strFromU8 } from 'fflate';
import type { AddressInfo } from 'node:net';
import { gzipSync } from 'node:zlib';
import { WebSocket, WebSocketServer } from 'ws';
import { getRealm } from '@/database/getRealm';
import { readPosListing } from '@/point_of_sale/listing/readPosListing';
import { disconnect } from '@/services/sync/disconnect';
import { addMarkSyncLastUpdateObserver } from '@/services/sync/pos/markSyncLastUpdate';
import { posListingSyncManager } from '@/services/sync/pos/posListingSyncManager';
import { SyncTypes } from '@/services/sync/pos/SyncTypes';
import { sendApiMessage } from '@/services/sync/sendApiMessage';
import { createShops } from './createShops';
import { openFloor } from './openFloor';
import { report } from './report';

const SHOPS = 30_000;
const PAGES = 60;
const ROUNDS = 7;
const SYNC_ID = 'bench';
const INDEXED = ['nome', 'bandeiraId', 'redeId', 'tipoId', 'perfilId', 'regionalId', 'cidadeNome'];
const READ = 'identificador, nome, cidadeNome, bairro, cep, logradouro, numero, complemento';

interface Times {
  total: number;
  /** The longest time that nothing else could run. */
  stall: number;
}

/** As in browsers and on phones, every frame is an event of its own. */
class Socket extends WebSocket {
  constructor(url: string) {
    super(url, { allowSynchronousEvents: false });
  }
}

const gzip = (message: object) => gzipSync(JSON.stringify(message));
const gunzip = (frame: Buffer) => JSON.parse(strFromU8(gunzipSync(frame)));

/** Logs everybody in and has the whole answer ready. */
async function serve(frames: Buffer[], onFirstFrame: () => void): Promise<WebSocketServer> {
  const server = new WebSocketServer({ port: 0, host: '127.0.0.1' });
  server.on('connection', (socket) => {
    socket.on('message', (frame: Buffer) => {
      const { type } = gunzip(frame);
      if (type === 'AUTH_ACTION') {
        socket.send(gzip({ type, status: 'SUCCESS' }));
        return;
      }
      onFirstFrame();
      for (const page of frames) socket.send(page);
    });
  });
  await new Promise((resolve) => server.once('listening', resolve));
  return server;
}

/** Takes a turn of the event loop whenever it can, and notes the longest wait for one. */
function watchStalls() {
  let [longest, last, isOver] = [0, performance.now(), false];
  const take = () => {
    const now = performance.now();
    longest = Math.max(longest, now - last);
    last = now;
    if (!isOver) setImmediate(take);
  };
  setImmediate(take);
  return () => {
    isOver = true;
    take();
    return longest;
  };
}

/** The barest way to the same rows: one transaction. */
async function openBareSync(frames: Buffer[]) {
  const [shop] = gunzip(frames[0]).payload.pointsOfSale;
  const { database, insert } = await openFloor(Object.keys(shop), INDEXED);

  const store = (): Times => {
    database.run('DELETE FROM shops');
    const start = performance.now();
    let slowestPage = 0;
    database.run('BEGIN');
    for (const frame of frames) {
      const pageStart = performance.now();
      for (const shop of gunzip(frame).payload.pointsOfSale) {
        shop.customFieldList = JSON.stringify(shop.customFieldList);
        insert.run(Object.values(shop));
      }
      slowestPage = Math.max(slowestPage, performance.now() - pageStart);
    }
    database.run('COMMIT');
    return { total: performance.now() - start, stall: slowestPage };
  };
  const read = () => {
    const start = performance.now();
    database.exec(`SELECT ${READ} FROM shops`);
    return performance.now() - start;
  };
  return { store, read };
}

const best = (times: number[]): number => Math.min(...times);

export async function run() {
  globalThis.WebSocket = Socket as unknown as typeof globalThis.WebSocket;
  const shops = createShops(SHOPS);
  const frames = createPosSyncPages(SYNC_ID, shops, SHOPS / PAGES).map(gzip);
  const floor = await openBareSync(frames);
  const realm = await getRealm();

  let [start, endWatch] = [0, () => 0];
  const server = await serve(frames, () => {
    start = performance.now();
    endWatch = watchStalls();
  });
  const { port } = server.address() as AddressInfo;

  const sync = async (): Promise<Times> => {
    testHost.reset();
    testHost.set('AccessInfo', 'currentAccess', { client: `127.0.0.1:${port}`, accessToken: 'a' });
    realm.write(() => realm.deleteAll());
    posListingSyncManager.start(SYNC_ID, disconnect);
    const completion = new Promise<Times>((resolve) =>
      addMarkSyncLastUpdateObserver(SyncTypes.POINT_OF_SALE_SYNC, () =>
        resolve({ total: performance.now() - start, stall: endWatch() }),
      ),
    );
    await sendApiMessage(SyncTypes.POINT_OF_SALE_SYNC, { id: SYNC_ID });
    return completion;
  };
  const read = async () => {
    const readStart = performance.now();
    await readPosListing();
    return performance.now() - readStart;
  };

  const ours: (Times & { read: number })[] = [];
  const bare: (Times & { read: number })[] = [];
  const { log } = console;
  for (let round = 0; round < ROUNDS; round += 1) {
    bare.push({ ...floor.store(), read: floor.read() });
    // The sync itself writes a line a page.
    console.log = () => undefined;
    ours.push({ ...(await sync()), read: await read() });
    console.log = log;
  }
  for (const [name, limit, figure] of [
    ['sync-30000-shops', 1.5, 'total'],
    ['sync-longest-stall', 2, 'stall'],
    ['read-30000-shops', Infinity, 'read'],
  ] as const) {
    const figures = [ours, bare].map((times) => best(times.map((time) => time[figure])));
    report({ name, limit, ours: figures[0], floor: figures[1] });
  }

  await disconnect();
  server.close();
}
