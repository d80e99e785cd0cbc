import { scoreListDto } from '@/perfect_store/api/records/ScoreListDto';
import { parseScoreListDtoToStrategyList } from '@/perfect_store/strategies/parseScoreListDtoToStrategyList';
import { changeBrowserPhone } from '@/platform/browserPhone';

const standings = [
  { id: 1, name: 'Critical', color: 'red', start: 0, end: 40 },
  { id: 3, name: 'Perfect', color: 'green', labelMobile: 'Top', start: 80, end: 100 },
];
const base = { strategyId: 9, employeeId: 34, achievedScore: 4.5, maxScore: 10, standingId: 1 };

/** The list that the answer gives, for strategy 9 unless others are given. */
const parse = (
  pos: { scores?: object[]; consolidatedScores?: object[] },
  strategies: object[] = [{ id: 9, name: 'Shelf' }],
) =>
  parseScoreListDtoToStrategyList(
    scoreListDto.parse({ pointsOfSale: [{ id: 7, ...pos }], strategies, standings }),
  );

const speak = (languageCode: string) =>
  changeBrowserPhone({ locales: [{ languageCode, languageTag: languageCode }] });
afterEach(() => speak('en'));

test('consolidated scores come first, then all by index, none counting as 0', () => {
  const list = parse({
    scores: [{ ...base, index: 2 }, { ...base, index: 0 }, base].map((score, position) => ({
      ...score,
      employeeName: `daily ${position}`,
    })),
    consolidatedScores: [{ ...base, employeeName: 'consolidated' }],
  });
  expect(list.map(({ employeeName }) => employeeName)).toEqual([
    'consolidated',
    'daily 1',
    'daily 2',
    'daily 0',
  ]);
});

test.each([
  [{ name: 'Shelf [hide] of 2024' }, 1],
  [{ name: ' Shelf [hide] ' }, 0],
  [{ name: '[hide]Shelf' }, 0],
  [{ name: 'Shelf', hideOnMobile: true }, 0],
  [{ id: 10, name: 'Another' }, 0],
])('strategy %j has %d entries', (strategy, count) => {
  expect(parse({ scores: [base] }, [{ id: 9, ...strategy }])).toHaveLength(count);
});

const bonus = { bonusScoreAchieved: 4, achievedScoreWithBonus: 8.5, standingIdWithBonus: 3 };
test.each([
  ['without a bonus', { ...bonus, bonus: false }, '4.50', 'red'],
  ['with one', { ...bonus, bonus: true }, '8.50', 'green'],
  [
    'with one that the engine leaves open',
    { bonus: true, achievedScoreWithBonus: null },
    '4.50',
    'red',
  ],
  [
    'written as texts',
    { bonus: true, achievedScore: '4.50', maxScore: '10', achievedScoreWithBonus: '8.50' },
    '8.50',
    'red',
  ],
  ['whose bonus is a blank text', { bonus: true, achievedScoreWithBonus: ' ' }, '4.50', 'red'],
  ['of a standing that nobody knows', { standingId: 5 }, '4.50', ''],
])('the score %s', (_, fields, top, color) => {
  const [{ score }] = parse({ scores: [{ ...base, ...fields }] });
  expect(score).toMatchObject({ top, bottom: '10', status: { color } });
  expect(score.breakdown).toMatchObject({
    baseScore: '4.50',
    hasScoredBonus: 'bonusScoreAchieved' in fields,
  });
});

test('consolidated scores that can not be read cost no daily ones', () => {
  expect(parse({ scores: [base], consolidatedScores: [{}] })).toHaveLength(1);
});

test('the period is the title of a consolidation, else the day of the score', () => {
  const scores = [{ ...base, scoreDate: '2024-03-05T23:59:00-11:00', titleDate: 'March' }];
  const consolidated = [{ ...base, startDate: '2024-03-05T01:00:00+14:00', title: 'Quarter' }];
  const getPeriods = (consolidationEnabled: boolean) =>
    parse({ scores, consolidatedScores: consolidated }, [
      { id: 9, name: 'Shelf', consolidationEnabled },
    ]).map(({ period }) => period);

  expect(getPeriods(true)).toEqual(['Quarter', 'March']);
  expect(getPeriods(false)).toEqual(['Mar 05', 'Mar 05']);
  speak('pt');
  expect(getPeriods(false)).toEqual(['05 mar', '05 mar']);
  expect(parse({ scores: [{ ...base, scoreDate: 'soon' }] })[0].period).toBe('');
});
