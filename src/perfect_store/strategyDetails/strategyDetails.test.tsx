import { createScoreList } from '@demo/data/perfectStore/createScoreList';
import { createConsolidation } from '@demo/data/perfectStore/createStrategyAnswers';
import { strategies } from '@demo/data/perfectStore/strategies';
import { testNetwork, type TestAnswer } from '@demo/services/testNetwork';
import { screen } from '@testing-library/react-native';
import { openPerfectStore, pressText, settle } from '@/perfect_store/testPerfectStore';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';

const STRATEGY = 12;
const points = { achievedScore: 12.004, maxScore: 20, achievedPercent: 60.02 };
const scoreList = createScoreList(7, 34);
const [shop] = scoreList.pointsOfSale;
const consolidation = createConsolidation(
  strategies.find(({ id }) => id === STRATEGY)!,
  7,
  0,
);

/** Answers the strategy's daily score with these changes to its first pillar. */
function answerDailyScore(changes: object = {}) {
  const score = shop.scores.find(({ strategyId }) => strategyId === STRATEGY)!;
  const [pillar] = score.pillars;
  const scores = [{ ...score, pillars: [{ ...pillar, ...points }], ...changes }];
  const body = { ...scoreList, pointsOfSale: [{ ...shop, scores }] };
  testNetwork.answer('GET', 'point-of-sale-score', { body });
}

const openStrategy = () =>
  openPerfectStore(NavigationRoutes.PERFECT_STORE_STRATEGY_DETAIL, {
    posId: 7,
    employeeId: 34,
    strategyId: STRATEGY,
  });

test('a consolidated strategy shows once both of its scores are there', async () => {
  answerDailyScore();
  let consolidate: (answer: TestAnswer) => void = () => {};
  testNetwork.answer(
    'GET',
    'mobile-consolidation',
    () => new Promise<TestAnswer>((resolve) => (consolidate = resolve)),
  );
  await openStrategy();
  expect(screen.getByText('Loading')).toBeTruthy();

  const [pillar] = consolidation.pillars;
  consolidate({ body: { ...consolidation, pillars: [{ ...pillar, ...points }] } });
  await settle();
  expect(screen.getByRole('tab', { name: 'Consolidated Score', selected: true })).toBeTruthy();
  expect(screen.getByText('12/20')).toBeTruthy();
  expect(screen.queryByTestId('score-history-card')).toBeNull();

  await pressText('Last Score');
  expect(screen.getByText('12.00/20')).toBeTruthy();
  expect(screen.getByTestId('score-history-card')).toBeTruthy();
});

test('a host may name the strategy with texts', async () => {
  answerDailyScore();
  testNetwork.answer('GET', 'mobile-consolidation', { body: consolidation });
  await openPerfectStore(NavigationRoutes.PERFECT_STORE_STRATEGY_DETAIL, {
    posId: '7',
    employeeId: '34',
    strategyId: String(STRATEGY),
  });
  expect(screen.getByRole('tab', { name: 'Last Score' })).toBeTruthy();
});

test.each([
  ['is refused', {}, { status: 400 }],
  ['has no body', {}, { status: 204 }],
  ['has no date to ask for', { scoreDate: '' }, { body: consolidation }],
])('a consolidation that %s is an error, whatever the daily score', async (_, score, answer) => {
  answerDailyScore(score);
  testNetwork.answer('GET', 'mobile-consolidation', answer);
  await openStrategy();
  expect(screen.getByText('An unexpected error occurred')).toBeTruthy();
});
