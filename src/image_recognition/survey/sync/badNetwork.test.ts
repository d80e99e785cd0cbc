import { connectRecognition } from '@demo/services/recognition/connectRecognition';
import type { Trouble } from '@demo/services/recognition/meetTrouble';
import { getRealm } from '@/database/getRealm';
import { startSurveysSync } from '@/image_recognition/survey/sync/startSurveysSync';
import { storeTestSurvey } from '@/image_recognition/survey/sync/storeTestSurvey';

const IDS = Array.from({ length: 100 }, (_, index) => `${index + 1}`);
/** How a cut connection shows: before or after the server's work, or by no answer at all. */
const CUTS: Trouble[] = ['request lost', 'answer lost', 'silence'];

beforeEach(() =>
  jest.useFakeTimers({ now: new Date('2024-03-05'), doNotFake: ['queueMicrotask'] }),
);
afterEach(() => jest.useRealTimers());

async function sync(): Promise<void> {
  let hasEnded = false;
  void startSurveysSync().finally(() => (hasEnded = true));
  while (!hasEnded) await jest.advanceTimersByTimeAsync(10_000);
}

test('100 surveys arrive although a third of the requests are cut', async () => {
  for (const id of IDS) await storeTestSurvey(id, [2, 1]);
  const service = connectRecognition();
  let random = 7;
  service.getTrouble = () => {
    random = (random * 48_271) % 0x7fff_ffff;
    return random % 3 === 0 ? CUTS[Math.floor(random / 3) % CUTS.length] : undefined;
  };

  const surveys = (await getRealm()).objects('IMAGE_RECOGNITION_SURVEY');
  const pending = surveys.filtered('sentAt == null AND deadLettered != true');
  for (let pass = 0; pass < 20 && pending.length > 0; pass++) await sync();

  expect(surveys.filtered('sentAt != null')).toHaveLength(IDS.length);
  const received = service.processed.map(({ surveyPk, jobSequence }) => [
    surveyPk,
    jobSequence.map(({ jobPk }) =>
      service.getPhotos(jobPk).map((photo) => Buffer.from(photo!).toString()),
    ),
  ]);
  expect(received).toHaveLength(IDS.length);
  expect(Object.fromEntries(received)).toEqual(
    Object.fromEntries(
      IDS.map((id) => [`demo-${id}`, [[`${id} 1-1.jpg`, `${id} 1-2.jpg`], [`${id} 2-1.jpg`]]]),
    ),
  );
}, 60_000);
