import { pillarPerformanceDtos } from '@/perfect_store/api/records/PillarPerformanceDto';
import { formatExecutionDate } from '@/perfect_store/pillarPerformance/data/formatExecutionDate';
import { parsePillarPerformanceDtoToModel } from '@/perfect_store/pillarPerformance/data/parsePillarPerformanceDtoToModel';
import type { PillarPerformanceModel } from '@/perfect_store/pillarPerformance/data/PillarPerformanceModel';

const parse = (pillars: object[], previous: PillarPerformanceModel[] = []) =>
  parsePillarPerformanceDtoToModel(
    pillarPerformanceDtos.parse(pillars.map((pillar, position) => ({ id: position, ...pillar }))),
    previous,
  );

test('texts and numbers are sorted and compared alike', () => {
  const summary = { scored: true, scoreMax: '4' };
  const [first, second] = parse([
    { index: '10', name: 'B' },
    {
      index: 9,
      name: 'A',
      criterias: [
        {
          id: 1,
          consolidationSummaryCriterias: [
            { ...summary, index: 1, scoreAchieved: 4 },
            { ...summary, index: 2, scoreAchieved: 3 },
            { ...summary, index: 3, scoreAchieved: 4, reachedTarget: false },
          ],
        },
      ],
    },
  ]);
  expect([first, second].map(({ key, index }) => [key, index])).toEqual([
    ['A', 0],
    ['B', 1],
  ]);
  const { consolidationSummaryCriterias } = first.criterias.losses[0];
  expect(consolidationSummaryCriterias.map(({ reachedTarget }) => reachedTarget)).toEqual([
    true,
    false,
    false,
  ]);
});

test.each([
  [{ bonus: true, achievedScoreWithBonus: 12, bonusScoreAchieved: '2' }, '12', '2', true],
  [{ bonus: true, achievedScoreWithBonus: null }, '10', '0', false],
  [{ bonus: false, achievedScoreWithBonus: 12 }, '10', '0', false],
])('a score with %j', (changes, top, bonusScore, hasScoredBonus) => {
  const [{ score }] = parse([{ achievedScore: 10, ...changes }]);
  expect(score).toMatchObject({ top, breakdown: { baseScore: '10', bonusScore, hasScoredBonus } });
});

test('what was lost gets a minus, but for groups', () => {
  const lost = { unachievedScore: '1.5' };
  const [{ criterias }] = parse([
    { criterias: [{ id: 1, ...lost, conditions: [lost], groupedAssortmentConditions: [lost] }] },
  ]);
  const [{ unachievedScore, conditions, groupedAssortmentConditions }] = criterias.all;
  expect([
    unachievedScore,
    conditions[0].unachievedScore,
    groupedAssortmentConditions?.[0].unachievedScore,
  ]).toEqual(['-1.5', '-1.5', '1.5']);
});

test('an odd entry is left out alone, and the others are numbered without it', () => {
  const pillars = parse([
    { id: null },
    {
      id: '7',
      name: 'Price',
      criterias: [
        { name: 'without an id' },
        {
          id: 3,
          conditions: [{ expectedValue: 12.5, actualValue: null }],
          groupedAssortmentConditions: [{ name: {} }],
        },
      ],
      daysOfConsolidation: [{ displayDate: '05/03/2024' }],
    },
    { id: 8, criterias: [{ id: 4, conditions: [{ expectedValue: {} }] }, { id: 5 }] },
    { id: 9, criterias: [{}] },
  ]);
  expect(
    pillars.map(({ id, index, criterias }) => [id, index, criterias.all.map((one) => one.id)]),
  ).toEqual([
    ['7', 0, [3]],
    [8, 1, [4, 5]],
    [9, 2, []],
  ]);
  const [{ conditions, groupedAssortmentConditions }] = pillars[0].criterias.all;
  expect(conditions[0]).toMatchObject({ expectedValue: '12.5', result: '' });
  expect([groupedAssortmentConditions, pillars[0].daysOfConsolidation]).toEqual([[], []]);
});

test('the scores of one day keep the days and the formula of the period', () => {
  const daysOfConsolidation = [{ baseDate: '2024-03-05', displayDate: '05/03/2024' }];
  const formula = { title: 'Average', description: '', isAverage: true };
  const period = parse([{ daysOfConsolidation, formula }, {}]);
  expect(parse([{ daysOfConsolidation: [] }, {}, {}], period)).toMatchObject([
    { daysOfConsolidation, formula },
    { daysOfConsolidation: [], formula: undefined },
    { daysOfConsolidation: [], formula: undefined },
  ]);
});

test.each([
  ['2024-3-7', '07/03/2024'],
  ['2024-12-31', '31/12/2024'],
  ['31/12/2024', '31/12/2024'],
  ['2024-12-31T00:00', '2024-12-31T00:00'],
])('the day %s reads %s', (text, expected) => {
  expect(formatExecutionDate(text)).toBe(expected);
});
