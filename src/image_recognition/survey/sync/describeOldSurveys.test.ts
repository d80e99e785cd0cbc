import type { SurveyRecord } from '@/database/schemas/imageRecognition';
import { describeOldSurveys } from '@/image_recognition/survey/sync/describeOldSurveys';

beforeEach(() => jest.useFakeTimers({ now: new Date('2024-03-10T12:00:00.000Z') }));
afterEach(() => jest.useRealTimers());

test.each([
  ['2024-03-05T11:59:00.000Z', 'pk', 'SurveyPK: pk'],
  ['2024-03-05T11:59:00.000Z', null, 'SurveyUID:  uid'],
  ['2024-03-05T12:01:00.000Z', 'pk', undefined],
  ['yesterday', 'pk', undefined],
  [null, 'pk', undefined],
])('a survey of %s with the key %s is %s', (createdAt, surveyPk, name) => {
  const survey = { createdAt, surveyPk, surveyUid: 'uid' } as SurveyRecord;
  expect(describeOldSurveys([survey])?.replace(/\s*\n\s*/g, '')).toBe(
    name && `Total: 1. Details: ["${name}"] `,
  );
});
