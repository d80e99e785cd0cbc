import { createScoreList } from '@demo/data/perfectStore/createScoreList';
import { testHost } from '@demo/host/testHost';
import { testNetwork, type TestAnswer } from '@demo/services/testNetwork';
import { act, screen, within } from '@testing-library/react-native';
import Toast from 'react-native-toast-message';
import {
  getEvents,
  openPerfectStore,
  press,
  pressText,
  settle,
} from '@/perfect_store/testPerfectStore';
import { changeBrowserPhone } from '@/platform/browserPhone';
import { AccessProfileConfig } from '@/services/flags/AccessProfileConfig';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';

const FLAG = 'score.engine.management';
const [shop] = createScoreList(7, 34).pointsOfSale;
const score = {
  ...shop.scores[0],
  bonus: false,
  hints: [],
  achievedScoreWithBonus: null,
  standingIdWithBonus: null,
};
const answer = {
  ...createScoreList(7, 34),
  strategies: ['A', 'B', ' Old [hide] '].map((name, id) => ({ id, name })),
  pointsOfSale: [
    {
      ...shop,
      consolidatedScores: [],
      scores: [
        { ...score, strategyId: 0, achievedScore: 80, standingId: 2 },
        { ...score, strategyId: 1, achievedScore: 80.5, standingId: 1 },
        { ...score, strategyId: 2, achievedScore: 90, standingId: 1 },
      ],
    },
  ],
};

const speak = (languageCode: string) =>
  act(() => changeBrowserPhone({ locales: [{ languageCode, languageTag: languageCode }] }));
afterEach(() => speak('en'));

async function openList(body: unknown = answer) {
  testNetwork.answer('GET', 'individual-and-consolidated-scores', { body });
  await openPerfectStore(NavigationRoutes.PERFECT_STORE_STRATEGY_LIST, { posId: 7 });
}

test.each([
  [true, true, false],
  [true, false, true],
  [false, true, true],
])('flag %s and profile %s: only its own scores %s', async (flag, profile, isNarrowed) => {
  testHost.set('FeatureToggle', 'getValue', String(flag), FLAG);
  testHost.set(
    'FeatureToggle',
    'getAccesProfileConfigValue',
    profile,
    AccessProfileConfig.FEATURE_PERFECT_STORE_MANAGEMENT,
  );
  await openList();
  expect(testNetwork.requests[0].url.includes('employee_id=34')).toBe(isNarrowed);
});

test('a host that never tells the right keeps the scores loading for less than a minute', async () => {
  testHost.set('FeatureToggle', 'getAccesProfileConfigValue', new Promise(() => {}));
  await openList();
  await settle(55_000);
  expect(screen.getByText('An unexpected error occurred')).toBeTruthy();
});

test('a manager who loses the right sees no colleague’s scores, also while the service is down', async () => {
  testHost.set('FeatureToggle', 'getValue', 'true', FLAG);
  await openList();
  expect(screen.getByText('2 strategies')).toBeTruthy();
  screen.unmount();

  testHost.set('FeatureToggle', 'getValue', 'false', FLAG);
  testNetwork.answer('GET', 'individual-and-consolidated-scores', { status: 503 });
  await openPerfectStore(NavigationRoutes.PERFECT_STORE_STRATEGY_LIST, { posId: 7 });
  await settle(30_000);
  expect(screen.queryByText('2 strategies')).toBeNull();
  expect(screen.getByText('An unexpected error occurred')).toBeTruthy();
});

test('the days follow the language while the list is open', async () => {
  const scores = [{ ...score, strategyId: 0, scoreDate: '2024-12-31' }];
  await openList({ ...answer, pointsOfSale: [{ ...answer.pointsOfSale[0], scores }] });
  expect(screen.getByText('Dec 31 | Daily')).toBeTruthy();
  speak('de');
  expect(screen.getByText('Dez 31 | Täglich')).toBeTruthy();
});

test('the list is sorted and filtered, and the events name what was chosen', async () => {
  await openList();
  expect(screen.getByText('2 strategies')).toBeTruthy();
  await pressText('Date (newest)');
  await pressText('Score (highest)');
  const titles = screen.getAllByTestId('strategy-title').map((row) => within(row).getByText(/./));
  expect(titles.map(({ children }) => children[0])).toEqual(['B', 'A']);
  expect(screen.getByText('80.50')).toBeTruthy();

  const pressOption = (text: string) =>
    press(within(screen.getByTestId('modal-content')).getByText(text));
  const openFilter = () => press(screen.getByTestId('strategy-list-filter-button'));
  await openFilter();
  await pressOption('Critical');
  await press(screen.getByTestId('close-button'));
  expect(screen.getByText('2 strategies')).toBeTruthy();

  await openFilter();
  await pressOption('Warning');
  await pressOption('Critical');
  await pressOption('Apply');
  expect(getEvents('LP.StrategyListFilter.Apply.Mobile')).toEqual([
    expect.objectContaining({ statusFilter: 'WARNING,CRITICAL', employeeFilter: 'all' }),
  ]);

  await openFilter();
  await pressOption('Warning');
  await pressOption('Critical');
  const [all] = within(screen.getByTestId('modal-content')).getAllByRole('button', {
    selected: true,
  });
  expect(within(all).getByText('All')).toBeTruthy();
  await pressOption('Consolidated');
  await pressOption('Apply');
  expect(screen.getByText('0 strategies')).toBeTruthy();
  expect(screen.getByText('Data not found')).toBeTruthy();
});

describe('a hint', () => {
  const hints = [1, 2, 3].map((id) => ({
    id,
    ruleId: id,
    scoreId: 5,
    recommendation: `Tip ${id}`,
  }));
  const scores = [{ ...answer.pointsOfSale[0].scores[0], hints }];
  const openHints = async () => {
    await openList({ ...answer, pointsOfSale: [{ ...answer.pointsOfSale[0], scores }] });
    await pressText('See hints');
  };
  const getSelected = () =>
    ['Yes', 'No'].filter((label) => screen.queryByRole('button', { name: label, selected: true }));

  test('before the first comes the last', async () => {
    await openHints();
    await press(screen.getByTestId('hint-direction-left'));
    expect(screen.getByText('Tip 3')).toBeTruthy();
    expect(getEvents('LP.Hint.Change.Mobile')).toEqual([
      expect.objectContaining({ direction: 'previous', hintId: '3', ruleId: '3' }),
    ]);
  });

  test('each answer is sent, and thanked for once', async () => {
    const thank = jest.spyOn(Toast, 'show');
    testNetwork.answer('PUT', 'ai-hints', {});
    await openHints();
    await pressText('Yes');
    await pressText('Yes');
    const sent = testNetwork.requests.filter(({ method }) => method === 'PUT');
    expect(sent.map(({ url }) => url.split('api/')[1])).toEqual(
      Array(2).fill('v3/internal/perfect-store/ai-hints/projects/12/hints/1?isHelpful=true'),
    );
    expect(getEvents('LP.HintFeedback.Send.Mobile')).toHaveLength(2);
    expect(thank).toHaveBeenCalledTimes(1);
  });

  test('what fails gives way to the newest answer that stands', async () => {
    const fail: (() => void)[] = [];
    testNetwork.answer(
      'PUT',
      'ai-hints',
      () => new Promise<TestAnswer>((resolve) => fail.push(() => resolve({ status: 400 }))),
    );
    await openHints();
    await pressText('Yes');
    await pressText('No');
    const seen = [getSelected()];
    for (const failNext of fail) {
      failNext();
      await settle();
      seen.push(getSelected());
    }
    expect(seen).toEqual([['No'], ['No'], []]);
  });
});
