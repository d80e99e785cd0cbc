import { createPillarPerformance } from '@demo/data/perfectStore/createPillarPerformance';
import { countDaysAgo, getDay } from '@demo/data/perfectStore/scoreDays';
import { strategies } from '@demo/data/perfectStore/strategies';
import { testNetwork } from '@demo/services/testNetwork';
import { act, fireEvent, screen, within } from '@testing-library/react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import * as header from '@/perfect_store/pillarPerformance/criteria/cards/PillarCriteriaHeader';
import * as content from '@/perfect_store/pillarPerformance/PillarPerformanceTabContent';
import { openPerfectStore, press, pressText, settle } from '@/perfect_store/testPerfectStore';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { queryClient } from '@/services/queryClient';

const [juices, drinks] = strategies;
const [pillar, , price] = createPillarPerformance(juices, 0, true);
const [criteria] = pillar.criterias;
const [condition] = criteria.conditions;
const met = { reachedTarget: true, unachievedScore: '0' };

const createCriteria = (id: number, changes: object) => ({
  ...criteria,
  id,
  index: id,
  name: `Criterion ${id}`,
  ...changes,
});

const answerPillars = (body: object[]) =>
  testNetwork.answer('GET', 'pillar-performance-all', { body });

const openPillars = (params: object = {}) =>
  openPerfectStore(NavigationRoutes.PERFECT_STORE_PILLAR_PERFORMANCE, {
    posId: 7,
    strategyId: 9,
    employeeId: 34,
    date: `${getDay(0)}T10:00:00-03:00`,
    isConsolidated: false,
    ...params,
  });

const getCard = (title: string) =>
  within(screen.getAllByTestId('card-container').find((card) => within(card).queryByText(title))!);

test('the asked pillar is open, and the last one once there are fewer', async () => {
  const pillars = [5, 3, 9].map((index) => ({
    ...pillar,
    id: index * 10,
    index,
    name: `Pillar ${index}`,
  }));
  answerPillars(pillars);
  await openPillars({ pillarId: 90 });
  const getName = (tab: ReturnType<typeof screen.getByRole>) =>
    within(tab).getByText(/./).children[0];
  const getOpenTab = () => getName(screen.getByRole('tab', { selected: true }));
  expect(screen.getAllByRole('tab').map(getName)).toEqual(['Pillar 3', 'Pillar 5', 'Pillar 9']);
  expect(getOpenTab()).toBe('Pillar 9');

  answerPillars(pillars.slice(0, 2));
  await act(() => void queryClient.refetchQueries());
  await settle();
  expect(getOpenTab()).toBe('Pillar 5');
});

test('among the losses only what has lost opens, and then with its losses alone', async () => {
  const conditions = [
    { ...condition, ...met, index: 1, name: 'Kept' },
    { ...condition, reachedTarget: false, index: 2, name: 'Lost' },
  ];
  const lost = { achievedScore: 3, maxScore: 5, unachievedScore: '2', reachedTarget: false };
  answerPillars([
    {
      ...pillar,
      criterias: [
        createCriteria(1, { ...lost, conditions }),
        createCriteria(2, { ...met, conditions }),
      ],
    },
  ]);
  await openPillars();
  const first = getCard('Criterion 1');
  const second = getCard('Criterion 2');
  const isShown = (text: string) => first.queryByText(text) !== null;

  expect(['3 / 5', '-2'].map(isShown)).toEqual([true, true]);
  await pressText('View items');
  expect(['Kept', 'Lost'].map(isShown)).toEqual([false, true]);

  second.getByText('0');
  await press(second.getByText('No losses'));
  expect(second.queryByText('Lost')).toBeNull();

  await pressText('View all');
  await press(second.getByText('View items'));
  second.getByText('Kept');
  second.getByText('Lost');
});

test('groups open side by side, and are closed when their card opens again', async () => {
  answerPillars([price]);
  await openPillars();
  await pressText('View all');
  const toggleCard = () => pressText('View items');
  const getGroups = () =>
    screen.getAllByTestId('assortment-accordion').map((group) => within(group));
  const getOpen = () =>
    getGroups().map((group) => group.queryAllByRole('button', { expanded: true }).length);

  await toggleCard();
  await press(getGroups()[0].getByText('Juices'));
  await press(getGroups()[1].getByText('Soft drinks'));
  expect(getOpen()).toEqual([1, 1]);
  await toggleCard();
  await toggleCard();
  expect(getOpen()).toEqual([0, 0]);
});

test('daily scores are shown for one day of the period, until another pillar is chosen', async () => {
  testNetwork.answer('GET', 'pillar-performance-all', ({ url }) => {
    const query = new URL(url).searchParams;
    const isForced = query.get('force_daily') === 'true';
    return {
      body: createPillarPerformance(drinks, countDaysAgo(query.get('date')!)!, isForced),
    };
  });
  const getAsked = () => {
    const query = new URL(testNetwork.requests.at(-1)!.url).searchParams;
    return [query.get('date'), query.get('force_daily')];
  };
  // The period ended eight days ago.
  await openPillars({ date: getDay(8), isConsolidated: true });
  expect(getAsked()).toEqual([getDay(8), 'false']);

  await press(screen.getByRole('switch'));
  expect(getAsked()).toEqual([getDay(8), 'true']);
  const [day, otherDay] = [8, 10].map((days) => getDay(days).split('-').reverse().join('/'));
  await pressText(day);
  await press(within(screen.getByTestId('modal-content')).getByText(otherDay));
  expect(getAsked()).toEqual([getDay(10), 'true']);

  await pressText('Stickers and signs');
  expect(screen.getByRole('switch', { checked: false })).toBeTruthy();
  expect(screen.queryByText(otherDay)).toBeNull();
});

test('scrolling draws no part of the screen anew, and a press only the card that it opens', async () => {
  const draw = jest.spyOn(content, 'PillarPerformanceTabContent');
  const drawCard = jest.spyOn(header, 'PillarCriteriaHeader');
  const conditions = Array.from({ length: 20 }, (_, index) => ({
    ...condition,
    index,
    reachedTarget: false,
  }));
  const criterias = Array.from({ length: 200 }, (_, id) =>
    createCriteria(id, { reachedTarget: false, conditions }),
  );
  answerPillars([{ ...pillar, criterias }]);
  await openPillars();

  draw.mockClear();
  const percentage = screen.getByText('75%');
  const getOpacity = () => getAnimatedStyle(percentage as never).opacity;
  expect(getOpacity()).toBe(1);
  fireEvent.scroll(screen.getByTestId('pillar-criteria-list'), {
    nativeEvent: {
      contentOffset: { x: 0, y: 50 },
      contentSize: { width: 360, height: 1000 },
      layoutMeasurement: { width: 360, height: 600 },
    },
  });
  await settle();
  expect([getOpacity(), draw.mock.calls.length]).toEqual([0, 0]);

  drawCard.mockClear();
  await press(getCard('Criterion 1').getByText('View items'));
  const drawn = drawCard.mock.calls.map(
    ([
      {
        criteria: { title },
      },
    ]) => title,
  );
  expect([...new Set(drawn)]).toEqual(['Criterion 1']);
});
