import { connectRecognition } from '@demo/services/recognition/connectRecognition';
import type { RecognitionService } from '@demo/services/recognition/RecognitionService';
import { IDBFactory } from 'fake-indexeddb';
import { deserialize, serialize } from 'node:v8';
import type { PlannedModule } from '@/image_recognition/camera/testPromoter';

/** Libraries that keep no data of the app: loading them anew for each start would take minutes. */
const LIBRARIES = [
  '@apollo/client',
  '@apollo/client/errors',
  '@apollo/client/link/context',
  '@apollo/client/link/error',
  '@apollo/client/link/http',
  'axios',
  'axios-retry',
  'date-fns',
  'graphql',
  'rxjs',
  'sql.js/dist/sql-wasm-inline.js',
];

const LEFT = '\xff\xd8\x00 left';
const RIGHT = '\xff\xd8\x80 right';
const PLAN: PlannedModule[] = [
  { mode: 'INSUFFICIENT', photos: ['old left', 'old right'] },
  { mode: 'SUFFICIENT', photos: ['old shelf'] },
  { mode: 'HORIZONTAL', photos: ['freezer'] },
  { mode: 'INSUFFICIENT', photos: [LEFT, 'middle', RIGHT], replaces: 0 },
  { mode: 'SUFFICIENT', photos: ['shelf'], replaces: 1 },
];
/**
 * After each Confirm that makes a module: how much of the plan is done, and what the phone holds.
 */
const STAGES: { done: number; photos: string[][] }[] = [
  { done: 0, photos: [] },
  { done: 1, photos: [['old left', 'old right']] },
  { done: 2, photos: [['old left', 'old right'], ['old shelf']] },
  { done: 3, photos: [['old left', 'old right'], ['old shelf'], ['freezer']] },
  { done: 3, photos: [[LEFT, 'middle'], ['old shelf'], ['freezer']] },
  { done: 4, photos: [[LEFT, 'middle', RIGHT], ['old shelf'], ['freezer']] },
  { done: 5, photos: [[LEFT, 'middle', RIGHT], ['shelf'], ['freezer']] },
];
/** The display and the module number by which the service tells the modules apart. */
const NUMBERS = ['1/1', '1/2', '1/1'];

/** What the phone keeps while it is off, besides its files and its database. */
let keyValues: Map<string, string>;
let service: RecognitionService;
/** The last of the `STAGES` that was reached. */
let stage: number;

beforeAll(() => {
  // Expo's own `structuredClone` copies the database number by number: half of the test's time.
  globalThis.structuredClone = (value) => deserialize(serialize(value));
  for (const name of LIBRARIES) {
    const library: object = jest.requireActual(name);
    jest.doMock(name, () => library);
  }
});
beforeEach(() =>
  jest.useFakeTimers({
    now: new Date('2024-03-05T14:07:09.120Z'),
    doNotFake: ['queueMicrotask', 'setImmediate', 'nextTick'],
  }),
);
afterEach(() => jest.useRealTimers());

/** Starts the app; after so many changes and requests the phone goes off. */
function startApp(stepsToLive = Infinity) {
  let steps = 0;
  let die = () => {};
  const death = new Promise<undefined>((resolve) => (die = () => resolve(undefined)));
  const isOff = () => steps > stepsToLive;
  const survivesStep = () => {
    steps++;
    if (isOff()) die();
    return !isOff();
  };
  const failWhenOff = () => {
    if (!survivesStep()) throw new Error('The phone is off');
  };

  globalThis.localStorage = {
    getItem: (key: string) => keyValues.get(key) ?? null,
    setItem(key: string, value: string) {
      failWhenOff();
      keyValues.set(key, value);
    },
    removeItem(key: string) {
      failWhenOff();
      keyValues.delete(key);
    },
  } as Storage;
  jest.resetModules();
  const app = jest.requireActual<typeof import('@/image_recognition/camera/testPromoter')>(
    '@/image_recognition/camera/testPromoter',
  );
  app.guardFileChanges(() => (survivesStep() ? undefined : new Promise(() => {})));
  app.guardDatabaseWrites(failWhenOff);
  let requests = 0;
  service.getTrouble = () => {
    if (!survivesStep()) return 'silence';
    // Every other answer is lost, so that the app has to send everything twice.
    return requests++ % 2 === 0 ? 'answer lost' : undefined;
  };

  /** Answers the work's result; undefined when the phone went off. */
  const run = async <Result>(work: Promise<Result>): Promise<Result | undefined> => {
    const end = Promise.race([work, death]);
    let hasEnded = false;
    const stopClock = () => (hasEnded = true);
    end.then(stopClock, stopClock);
    while (!hasEnded) await jest.advanceTimersByTimeAsync(100);
    return end;
  };
  return { ...app, run };
}

/** Waits first, because a browser's database writes its file a little later than a phone's. */
async function turnOff(): Promise<void> {
  await jest.advanceTimersByTimeAsync(1_000);
  const now = Date.now();
  // `clearAllTimers` sets the clock back, too.
  jest.clearAllTimers();
  jest.setSystemTime(now);
}

/**
 * Notes the next stage once its photos are there; a module that is begun anew repeats earlier ones.
 */
function leadOn(photos: string[]): void {
  const isIn = (modules?: string[][]) => !!modules?.some((each) => String(each) === String(photos));
  if (isIn(STAGES[stage + 1]?.photos) && !isIn(STAGES[stage].photos)) stage++;
}

/** Expects the photos as the last Confirm left them, or as the interrupted Confirm would have. */
function expectPhotos(found: string[][]): void {
  if (String(found) === String(STAGES[stage + 1]?.photos)) stage++;
  expect(found).toEqual(STAGES[stage].photos);
}

/** Opens the survey and works on it; true when it is sent and the phone is still on. */
async function work(stepsToLive?: number): Promise<boolean | undefined> {
  const app = startApp(stepsToLive);
  const found = await app.run(app.openSurvey());
  if (found) expectPhotos(found);
  const isSent = await app.run(app.workThrough(PLAN.slice(STAGES[stage].done), leadOn));
  await turnOff();
  return isSent;
}

const readArrived = () =>
  service.processed.map(({ jobSequence }) =>
    jobSequence.map(({ jobPk, display, module }) => [
      `${display}/${module}`,
      ...service.getPhotos(jobPk).map((photo) => Buffer.from(photo!).toString('latin1')),
    ]),
  );

/**
 * Sends a survey from a phone that goes off after so many steps; answers whether it was sent
 * before.
 */
async function sendDespiteStop(steps: number): Promise<boolean | undefined> {
  globalThis.indexedDB = new IDBFactory();
  keyValues = new Map();
  service = connectRecognition();
  stage = 0;

  const isSentAtOnce = await work(steps);
  // The phone goes off again and again while the app may still be repairing things.
  for (const moreSteps of [1, 2, 3]) await work(moreSteps);
  expect(await work()).toBe(true);
  const { photos } = STAGES.at(-1)!;
  expect(readArrived()).toEqual([photos.map((module, index) => [NUMBERS[index], ...module])]);
  return isSentAtOnce;
}

test('wherever the phone goes off, every photo arrives and the survey is processed once', async () => {
  let stops = 0;
  while (!(await sendDespiteStop(stops))) stops++;
  process.stdout.write(`The phone went off at ${stops} places\n`);
  // It takes a minute and a half, and several times as long on a busy machine.
}, 1_200_000);
