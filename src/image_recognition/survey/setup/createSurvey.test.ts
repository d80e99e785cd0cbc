import { testHost } from '@demo/host/testHost';
import { connectRecognition } from '@demo/services/recognition/connectRecognition';
import type { RecognitionService } from '@demo/services/recognition/RecognitionService';
import { testNetwork } from '@demo/services/testNetwork';
import { getRealm } from '@/database/getRealm';
import type { NewSurveyRecord } from '@/database/schemas/imageRecognition';
import { irBackgroundTraceId } from '@/image_recognition/state/signals/sessionSignals';
import { getSurvey } from '@/image_recognition/survey/repository/surveyQueries';
import * as repository from '@/image_recognition/survey/repository/surveyWrites';
import { testSurvey } from '@/image_recognition/survey/repository/testSurvey';
import { createSurvey } from '@/image_recognition/survey/setup/createSurvey';

let service: RecognitionService;

beforeEach(async () => {
  service = connectRecognition();
  testHost.set('AccessInfo', 'currentAccess', { client: 'acme.mirvo.example' });
  irBackgroundTraceId.set('b');
  const realm = await getRealm();
  realm.write(() => realm.deleteAll());
});

async function store(changes: Partial<NewSurveyRecord> & { id: string }) {
  await repository.createSurvey(testSurvey(changes));
  return (await getSurvey(changes.id))!;
}

test('a survey finished without a key gets one and keeps it', async () => {
  const survey = await store({ id: 'a', surveyUid: 'u1' });
  expect(await createSurvey(survey, 'background')).toBe('acme-u1');
  expect(survey.surveyPk).toBe('acme-u1');
  expect((await getSurvey('a'))?.surveyPk).toBe('acme-u1');

  expect(await createSurvey(survey, 'background')).toBe('acme-u1');
  expect(service.calls).toHaveLength(1);
});

test.each<[string, Partial<NewSurveyRecord>, string, number, string?]>([
  ['shares the key of another category', { applicationId: '12/7/OTHER' }, 'K', 0],
  ['not that of another survey', { applicationId: '123/7/OTHER' }, 'acme-uid', 1],
  ['nor that of another tenant', { applicationId: '12/7/OTHER', tenant: 'other' }, 'acme-uid', 1],
  ['nor that of an equal number', { applicationId: '12/7/OTHER' }, 'acme-uid', 1, '012/5/0'],
])('it %s', async (_, other, surveyPk, requests, applicationId = '12/5/0') => {
  await store({ id: 'b', surveyPk: 'K', ...other });
  const survey = await store({ id: 'a', applicationId });
  expect(await createSurvey(survey)).toBe(surveyPk);
  expect((await getSurvey('a'))?.surveyPk).toBe(surveyPk);
  expect(service.calls).toHaveLength(requests);
});

test('without a key from the service it fails and stores nothing', async () => {
  const survey = await store({ id: 'a' });
  const failure = 'Failed to create survey PK';

  service.getTrouble = () => 'error';
  await expect(createSurvey(survey, 'background')).rejects.toThrow(failure);
  testNetwork.answer('POST', '/graphql', { body: { data: { createSurvey: null } } });
  await expect(createSurvey(survey, 'background')).rejects.toThrow(failure);

  expect((await getSurvey('a'))?.surveyPk).toBeNull();
  const start = '[b] [IR_SYNC] [IR_CREATE_SURVEY_PK] - [ERROR] - Failed to create SurveyPK for';
  expect(testHost.calls.map(({ args }) => args[0])).toEqual(
    expect.arrayContaining([
      expect.stringMatching(/SurveyID: a - Error: .*told to fail/),
      `${start} SurveyID: a - No response received`,
    ]),
  );
});
