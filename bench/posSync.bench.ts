import { testHost } from '@demo/host/testHost';
import { createPosSyncPages } from '@demo/services/createPosSyncPages';
import { gunzipSync, strFromU8 } from 'fflate';
import type { AddressInfo } from 'node:net';
import { gzipSync } from 'node:zlib';
import { WebSocket, WebSocketServer } from 'ws';
import { getRealm } from '@/database/getRealm';
import type { PosDetailsRecord } from '@/database/schemas/posDetails';
import { delay } from '@/platform/delay';
import { readPosListing } from '@/point_of_sale/listing/readPosListing';
import { disconnect } from '@/services/sync/disconnect';
import { addMarkSyncLastUpdateObserver } from '@/services/sync/pos/markSyncLastUpdate';
import { posListingSyncManager } from '@/services/sync/pos/posListingSyncManager';
import { SyncTypes } from '@/services/sync/pos/SyncTypes';
import { sendApiMessage } from '@/services/sync/sendApiMessage';
import { createShops } from './createShops';
import { median } from './median';
import { openFloor } from './openFloor';
import { report } from './report';

const SHOPS = 30_000;
/** Shops per page: as many as the server sends today, and fewer for many small pages. */
const PAGE_SIZES = [500, 50];
const ROUNDS = 7;
const INDEXED = ['nome', 'bandeiraId', 'redeId', 'tipoId', 'perfilId', 'regionalId', 'cidadeNome'];

interface Times {
  total: number;
  /** The longest time for which the sync kept everything else from running. */
  stall: number;
}

/** Delivers every frame as a separate event, as browsers and phones do. */
class Socket extends WebSocket {
  constructor(url: string) {
    super(url, { allowSynchronousEvents: false });
  }
}

const gzip = (message: object) => gzipSync(JSON.stringify(message));
const gunzip = (frame: Buffer) => JSON.parse(strFromU8(gunzipSync(frame)));

/** A server that accepts every login and has the whole answer ready. */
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

/** Measures the longest time for which the event loop is blocked. */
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

/** The floor for the sync: writes the same rows in one transaction. */
async function openBareSync(frames: Buffer[]) {
  const [shop] = gunzip(frames[0]).payload.pointsOfSale;
  const { database, insert } = await openFloor(Object.keys(shop), INDEXED);

  const store = (): Times => {
    database.run('DELETE FROM shops');
    const start = performance.now();
    const pageTimes: number[] = [];
    database.run('BEGIN');
    for (const frame of frames) {
      const pageStart = performance.now();
      for (const shop of gunzip(frame).payload.pointsOfSale) {
        shop.customFieldList = JSON.stringify(shop.customFieldList);
        insert.run(Object.values(shop));
      }
      pageTimes.push(performance.now() - pageStart);
    }
    database.run('COMMIT');
    return { total: performance.now() - start, stall: median(pageTimes) };
  };
  return store;
}

const best = (times: number[]): number => Math.min(...times);

export async function run() {
  globalThis.WebSocket = Socket as unknown as typeof globalThis.WebSocket;
  for (const pageSize of PAGE_SIZES) await measureSync(pageSize);
  await measureOpening();
}

async function measureSync(pageSize: number): Promise<void> {
  // Each measurement has its own id, because the last socket's closing may be reported late.
  const id = `pages-of-${pageSize}`;
  const frames = createPosSyncPages(id, createShops(SHOPS), pageSize).map(gzip);
  const storeBarely = await openBareSync(frames);
  const realm = await getRealm();

  let [start, endWatch] = [0, () => 0];
  const server = await serve(frames, () => {
    start = performance.now();
    endWatch = watchStalls();
  });
  const { port } = server.address() as AddressInfo;

  const sync = async (storedBefore: PosDetailsRecord[]): Promise<Times> => {
    testHost.reset();
    testHost.set('AccessInfo', 'currentAccess', { client: `127.0.0.1:${port}`, accessToken: 'a' });
    realm.write(() => {
      realm.deleteAll();
      for (const shop of storedBefore) realm.create('POS_DETAILS', shop);
    });
    posListingSyncManager.start(id, disconnect);
    const completion = new Promise<Times>((resolve) =>
      addMarkSyncLastUpdateObserver(SyncTypes.POINT_OF_SALE_SYNC, () =>
        resolve({ total: performance.now() - start, stall: endWatch() }),
      ),
    );
    await sendApiMessage(SyncTypes.POINT_OF_SALE_SYNC, { id });
    return completion;
  };

  const others = createShops(SHOPS).map((shop) => ({ ...shop, id: shop.id + SHOPS }));
  const [ours, overOthers, bare]: Times[][] = [[], [], []];
  const { log } = console;
  for (let round = 0; round < ROUNDS; round += 1) {
    bare.push(storeBarely());
    // Hides the lines that the sync itself writes.
    console.log = () => undefined;
    ours.push(await sync([]));
    if (pageSize === PAGE_SIZES[0]) overOthers.push(await sync(others));
    console.log = log;
  }

  const totals = [ours, bare].map((times) => best(times.map(({ total }) => total)));
  report({ name: `sync-${SHOPS}-shops-in-${id}`, limit: 1.5, ours: totals[0], floor: totals[1] });
  if (overOthers.length > 0) {
    const stalls = [overOthers, bare].map((times) => best(times.map(({ stall }) => stall)));
    report({ name: 'sync-longest-stall', limit: 2.5, ours: stalls[0], floor: stalls[1] });
  }

  await disconnect();
  server.close();
}

/** Checks that a long list opens as fast as a short one. */
async function measureOpening(): Promise<void> {
  const realm = await getRealm();
  const open = async (shopCount: number) => {
    realm.write(() => {
      realm.deleteAll();
      for (const shop of createShops(shopCount)) realm.create('POS_DETAILS', shop);
    });
    const times: number[] = [];
    for (let round = 0; round < 9 * ROUNDS; round += 1) {
      // Clears the lists from the processor's cache, as other work does before a screen opens.
      createShops(SHOPS);
      await delay(5);
      const start = performance.now();
      await readPosListing(undefined, () => times.push(performance.now() - start));
    }
    // The best of such short times would depend too much on the processor's cache.
    return median(times);
  };
  const floor = await open(300);
  report({ name: 'open-30000-shops', limit: 1.2, ours: await open(SHOPS), floor });
}
