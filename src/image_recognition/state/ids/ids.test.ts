import { createHash } from 'node:crypto';
import { testHost } from '@demo/host/testHost';
import { generateCustomSurveyUuid } from '@/image_recognition/state/ids/generateCustomSurveyUuid';
import { generateV4Uuid } from '@/image_recognition/state/ids/generateV4Uuid';
import { md5 } from '@/image_recognition/state/ids/md5';

afterEach(() => {
  jest.restoreAllMocks();
  jest.useRealTimers();
});

const digest = (text: string) => createHash('md5').update(text).digest('hex');

test('digests as the standard says', () => {
  const texts = [
    '',
    '0',
    '1003',
    '0.25',
    'a'.repeat(55),
    ...Array.from({ length: 50 }, () => String(Math.random())),
  ];
  expect(texts.map(md5)).toEqual(texts.map(digest));
});

test('a survey uid holds four digests and the local time', () => {
  jest.useFakeTimers({ now: new Date(2024, 0, 31, 23, 59, 59) });
  jest.spyOn(Math, 'random').mockReturnValue(0.25);
  expect(generateCustomSurveyUuid()).toBe(
    [
      digest('0.25').slice(24),
      digest('0.25').slice(0, 4),
      '4' + digest('3').slice(0, 3),
      digest('251').slice(7, 11),
      '126885d52077',
    ].join('-'),
  );
});

test('when that fails the identifier is a random one', () => {
  jest.spyOn(Math, 'random').mockImplementation(() => {
    throw new Error('no luck');
  });
  expect(generateV4Uuid()).toMatch(
    /^[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/,
  );
  const lines = testHost.calls.map(({ args }) => String(args[0]));
  expect(lines.filter((line) => line.includes('[ERROR] - Error generating UUID: '))).toHaveLength(
    1,
  );
});
