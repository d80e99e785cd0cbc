import { connectRecognition } from '@demo/services/recognition/connectRecognition';
import type { Trouble } from '@demo/services/recognition/meetTrouble';
import { getRealm } from '@/database/getRealm';
import { FS_SURVEY_BASE_PATH } from '@/image_recognition/files/folders';
import { createSurvey } from '@/image_recognition/survey/repository/surveyWrites';
import { testSurvey } from '@/image_recognition/survey/repository/testSurvey';
import { startSurveysSync } from '@/image_recognition/survey/sync/startSurveysSync';
import { files } from '@/platform/files';

const IDS = Array.from({ length: 100 }, (_, index) => `${index + 1}`);
const MODULES = [['left', 'right'], ['shelf']];
/** How a cut connection shows: before or after the server's work, or by no answer at all. */
const CUTS: Trouble[] = ['request lost', 'answer lost', 'silence'];

beforeEach(() =>
  jest.useFakeTimers({ now: new Date('2024-03-05'), doNotFake: ['queueMicrotask'] }),
);
afterEach(() => jest.useRealTimers());

async function store(id: string): Promise<void> {
  const folder = `${FS_SURVEY_BASE_PATH}/${id}`;
  await files.createFolder(folder);
  for (const name of MODULES.flat()) {
    await files.write(`${folder}/${name}`, Buffer.from(`${id} ${name}`));
  }
  const modules = MODULES.map((photos, position) => ({
    id: `${position}`,
    index: position + 1,
    displayIndex: 1,
    displayType: 'SHELF',
    photos: photos.map((filename) => ({ filename })),
  }));
  const survey = { surveyUid: id, applicationId: `${id}/5/0`, tenant: 'demo', itemId: 5 };
  await createSurvey(testSurvey({ id, ...survey, modules }));
}

async function sync(): Promise<void> {
  let hasEnded = false;
  void startSurveysSync().finally(() => (hasEnded = true));
  while (!hasEnded) await jest.advanceTimersByTimeAsync(10_000);
}

test('100 surveys arrive although a third of the requests are cut', async () => {
  for (const id of IDS) await store(id);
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
      IDS.map((id) => [`demo-${id}`, MODULES.map((names) => names.map((name) => `${id} ${name}`))]),
    ),
  );
}, 60_000);
