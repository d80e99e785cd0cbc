import { testHost } from '@demo/host/testHost';
import { changeBrowserPhone } from '@/platform/browserPhone';
import {
  compareDateWithToday,
  isDateAfterToday,
  isDateBeforeToday,
  isDateSameToday,
} from '@/services/dates/compareDateWithToday';
import {
  ddMMMyyyyStringFormat,
  ddStringFormat,
  mmmmmStringFormat,
} from '@/services/dates/dateStringFormats';
import { formatLocale } from '@/services/dates/formatLocale';
import { getTodayDate, nowFormatted } from '@/services/dates/now';
import { parseDateStringRespectingTime } from '@/services/dates/parseDateStringRespectingTime';
import { parseFirestoreDateToReadableDate } from '@/services/dates/parseFirestoreDateToReadableDate';
import { getPreviousWeekStartAndEnd, getStartAndEndOfWeek } from '@/services/dates/weeks';

const speak = (languageCode: string) =>
  changeBrowserPhone({ locales: [{ languageCode, languageTag: languageCode }] });

afterEach(() => jest.useRealTimers());

test('these tests run west of Greenwich, where bare dates slip to the day before', () => {
  expect(new Date(2024, 2, 5).getTimezoneOffset()).toBe(180);
});

test('the present is written in local time', () => {
  jest.useFakeTimers({ now: new Date(2024, 2, 5, 23, 4, 9) });
  expect(nowFormatted()).toBe('2024-03-05-23-04-09');
  expect(getTodayDate()).toBe('2024-03-05');
});

test.each([
  ['a Sunday', 3],
  ['a Tuesday', 5],
  ['a Saturday', 9],
])('the week of %s runs from Sunday to Saturday at the same time of day', (_, day) => {
  const date = new Date(2024, 2, day, 14, 30);
  expect(getStartAndEndOfWeek(date)).toEqual({
    startOfWeek: new Date(2024, 2, 3, 14, 30),
    endOfWeek: new Date(2024, 2, 9, 14, 30),
  });
  expect(getPreviousWeekStartAndEnd(date)).toEqual({
    startOfWeek: new Date(2024, 1, 25, 14, 30),
    endOfWeek: new Date(2024, 2, 2, 14, 30),
  });
});

test.each([
  ['2024-03-05', new Date(2024, 2, 5)],
  ['2024-03-05T10:20:30', new Date(2024, 2, 5, 10, 20, 30)],
  ['2024-03-05T10:20:30Z', new Date(Date.UTC(2024, 2, 5, 10, 20, 30))],
])('reads %s', (text, expected) => {
  expect(parseDateStringRespectingTime(text)).toEqual(expected);
});

test('cloud documents count their days in UTC', () => {
  const expected = { day: '06', month: '03', year: '2024' };
  const lateEvening = new Date(2024, 2, 5, 23, 30);
  expect(parseFirestoreDateToReadableDate(lateEvening.getTime())).toEqual(expected);
  expect(parseFirestoreDateToReadableDate('2024-03-06')).toEqual(expected);
});

test.each([
  ['en', '05 Mar 2024', 'March'],
  ['pt', '05 Mar 2024', 'Março'],
  ['es', '05 Mar 2024', 'Marzo'],
  ['de', '05 März 2024', 'März'],
  ['fr', '05 Mars 2024', 'Mars'],
  ['it', '05 Mar 2024', 'March'],
])('dates in the language %s', (languageCode, date, month) => {
  speak(languageCode);
  expect(ddMMMyyyyStringFormat('2024-03-05')).toBe(date);
  expect(mmmmmStringFormat('2024-03-05')).toBe(month);
  expect(ddStringFormat('2024-03-05')).toBe('05');
});

test('an explicit language wins over the device', () => {
  speak('pt');
  const date = new Date(2024, 2, 5);
  expect(formatLocale(date, 'MMMM', 'de')).toBe('März');
  expect(formatLocale(date, 'MMMM', 'it')).toBe('March');
  expect(formatLocale(date, 'MMMM')).toBe('março');
});

describe('today is what the host says', () => {
  beforeEach(() => {
    jest.useFakeTimers({ now: new Date(2031, 0, 1) });
    testHost.set('CheckInModule', 'getRealDateISO8601', '2024-03-06T01:00:00.000Z');
  });

  test.each([
    ['2024-03-04', -1],
    ['2024-03-05', 0],
    [new Date(2024, 2, 5, 0, 0), 0],
    [new Date(2024, 2, 5, 23, 59), 0],
    ['2024-03-06', 1],
  ])('%s compares as %d', async (date, expected) => {
    expect(await compareDateWithToday(date)).toBe(expected);
    expect([
      await isDateBeforeToday(date),
      await isDateSameToday(date),
      await isDateAfterToday(date),
    ]).toEqual([expected === -1, expected === 0, expected === 1]);
  });

  test('without its answer there is none', async () => {
    testHost.set('CheckInModule', 'getRealDateISO8601', new Error('no clock'));
    await expect(isDateSameToday('2024-03-05')).rejects.toThrow('no clock');
  });
});
