import { testHost } from '@demo/host/testHost';
import { testNetwork } from '@demo/services/testNetwork';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { App } from '@/app/App';
import { getRealm } from '@/database/getRealm';
import { changeBrowserPhone } from '@/platform/browserPhone';
import { pressHardwareBack } from '@/platform/hardwareBack';
import { NavigationRoutes } from '@/services/navigation/NavigationRoutes';
import { queryClient } from '@/services/queryClient';

const promo = {
  id: 41,
  agreement_subtype_description: 'Promo',
  surveys: [{ survey_id: 1 }, { survey_id: '2', survey_label: 'X' }, { survey_id: 3 }],
};
const cooler = {
  id: 42,
  agreement_subtype_description: 'Cooler',
  surveys: [{ survey_id: 4 }],
};

const LIST = '/agreements-details-with-surveys/301';
const DETAIL = '/agreements-details-with-surveys-id/41';

const settle = (time = 1500) => act(() => jest.advanceTimersByTimeAsync(time));
const pressText = (text: string) => fireEvent.press(screen.getByText(text));
const getRows = () => screen.queryAllByTestId('task-card').map(getTexts);
const getTexts = (element: ReturnType<typeof screen.getByTestId>): string =>
  element
    .findAll(({ type }) => (type as unknown) === 'Text')
    .map(({ props }) => String(props.children))
    .join(' ');
const getOpenedSurveys = () =>
  testHost.calls
    .filter(({ operation }) => operation === 'navigateToSurvey')
    .map(({ args }) => args[0]);

async function open() {
  render(
    <App
      initialRoute={NavigationRoutes.TASKS_NAVIGATOR}
      initialStackScreen={NavigationRoutes.AGREEMENT_TASK_GROUPS_SCREEN}
      initialParams={{ initialParams: { surveyCategoryId: 5 } }}
    />,
  );
  // The first wait opens the app, the second one brings the answers.
  await settle();
  await settle();
}

beforeEach(async () => {
  await getRealm();
  jest.useFakeTimers();
  changeBrowserPhone({ os: 'android' });
  testNetwork.answer('GET', '/agreementsByCategoriaColeta/5', { body: { id: 301 } });
  testNetwork.answer('GET', LIST, { body: [promo, cooler] });
  testNetwork.answer('GET', DETAIL, { body: promo });
});
afterEach(() => {
  queryClient.clear();
  jest.useRealTimers();
});

test('a group opens its only survey, or the list of its surveys under lasting names', async () => {
  await open();
  expect(getRows()).toEqual(['Promo 3', 'Cooler 1']);
  pressText('Cooler');
  expect(getOpenedSurveys()).toEqual([4]);

  pressText('Promo');
  await settle();
  await settle();
  expect(getRows()).toEqual(['Promo 1', 'X', 'Promo 3']);
  act(() => testHost.answerSurvey(1));
  await settle();
  expect(getRows()).toEqual(['X', 'Promo 3']);
  act(() => void pressHardwareBack());
  await settle();
  expect(getRows()).toEqual(['Promo 2', 'Cooler 1']);

  pressText('Promo');
  await settle();
  act(() => [2, 3].forEach((id) => testHost.answerSurvey(id)));
  await settle();
  expect(screen.getByText('There are no open tasks here.')).toBeTruthy();
  pressText('Back');
  await settle();
  expect(getRows()).toEqual(['Promo 0', 'Cooler 1']);
  act(() => testHost.answerSurvey('4'));
  await settle();
  expect(getRows()).toEqual(['Promo 0', 'Cooler 0']);
  pressText('Cooler');
  expect(getOpenedSurveys()).toEqual([4]);
  act(() => void pressHardwareBack());
  expect(testHost.calls.at(-1)).toMatchObject({ operation: 'leaveCurrentScreen' });
});

test('presses within a second open one survey', async () => {
  await open();
  for (const pause of [400, 500, 200]) {
    pressText('Cooler');
    await settle(pause);
  }
  expect(getOpenedSurveys()).toEqual([4]);
  pressText('Cooler');
  expect(getOpenedSurveys()).toEqual([4, 4]);
});

test('a survey answered without a signal leaves the list, and the list stays', async () => {
  await open();
  testNetwork.answer('GET', LIST, { status: 400 });
  act(() => testHost.answerSurvey(1));
  await settle(100);
  expect(getRows()).toEqual(['Promo 2', 'Cooler 1']);
  await settle(60_000);
  expect(getRows()).toEqual(['Promo 2', 'Cooler 1']);
});

test.each(['agreement', 'id', 'list', 'check'])(
  'when the %s fails, it can be loaded again',
  async (part) => {
    if (part === 'agreement') testNetwork.answer('GET', '/agreementsByCat', { status: 400 });
    if (part === 'id') testNetwork.answer('GET', '/agreementsByCat', { body: { id: 0 } });
    if (part === 'list') testNetwork.answer('GET', LIST, { status: 400 });
    if (part === 'check') testHost.set('Survey', 'filterPendingSurveys', new Error('no answer'));
    await open();
    await settle(60_000);
    expect(screen.getByText('An unexpected error occurred')).toBeTruthy();

    testNetwork.answer('GET', '/agreementsByCat', { body: { id: 301 } });
    testNetwork.answer('GET', LIST, { body: [promo] });
    testHost.set('Survey', 'filterPendingSurveys', ['1', 2, 3]);
    pressText('Try again');
    await settle();
    await settle();
    expect(getRows()).toEqual(['Promo 3']);
  },
);

test('only the check of the newest list counts', async () => {
  await open();
  let answerLate: (pending: number[]) => void = () => {};
  const lateAnswer = new Promise((resolve) => (answerLate = resolve));
  const countChecks = () =>
    testHost.calls.filter(({ operation }) => operation === 'filterPendingSurveys').length;
  const checksBefore = countChecks();
  testHost.set('Survey', 'filterPendingSurveys', lateAnswer);
  testNetwork.answer('GET', LIST, { body: [promo] });
  act(() => testHost.emit('submittedSurvey'));
  expect(countChecks()).toBe(checksBefore + 1);
  expect(getRows()).toEqual(['Promo 3', 'Cooler 1']);

  testHost.set('Survey', 'filterPendingSurveys', [3]);
  await settle();
  expect(getRows()).toEqual(['Promo 1']);
  answerLate([1, 2, 3]);
  await settle();
  expect(getRows()).toEqual(['Promo 1']);
});
