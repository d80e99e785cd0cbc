import { testHost } from '@demo/host/testHost';
import { focusManager } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { App } from '@/app/App';
import '@/i18n/i18n';
import { changeBrowserPhone } from '@/platform/browserPhone';
import { pressHardwareBack } from '@/platform/hardwareBack';
import { NavigationRoutes, type NavigationRoute } from '@/services/navigation/NavigationRoutes';
import { navigationRef } from '@/services/navigation/navigationRef';
import { queryClient } from '@/services/queryClient';

const access = { client: 'acme.mirvo.example', username: 'ana' };

const argsOf = (operation: string) =>
  testHost.calls.filter((call) => call.operation === operation).map(({ args }) => args);

async function open(initialRoute: NavigationRoute = NavigationRoutes.PERFECT_STORE_STRATEGY_LIST) {
  const tree = render(<App initialRoute={initialRoute} />);
  await waitFor(() => expect(argsOf('currentAccess')).not.toHaveLength(0));
  await act(async () => {});
  return tree;
}

const push = (route: string) =>
  act(() => navigationRef.dispatch({ type: 'PUSH', payload: { name: route } }));

beforeEach(() => changeBrowserPhone({ os: 'android' }));
afterAll(() => queryClient.clear());

describe('what the monitoring hears', () => {
  it.each([
    [
      access,
      [
        ['tenant', 'acme'],
        ['user', 'ana'],
      ],
    ],
    [
      { client: 'localhost', username: 'ana' },
      [
        ['tenant', 'localhost'],
        ['user', 'ana'],
      ],
    ],
    [{ client: 'acme.mirvo.example', username: '' }, []],
    [{ username: 'ana' }, []],
    [new Error('no access'), []],
  ])('given the access %j', async (record, meta) => {
    testHost.set('AccessInfo', 'currentAccess', record);
    await open();
    expect(argsOf('setMeta')).toEqual(meta);
  });
});

it('tells view and title at each change, the title on Android only', async () => {
  const tree = await open();
  await push(NavigationRoutes.PERFECT_STORE_SCORE_HISTORY);
  expect(new Set(argsOf('setView').flat())).toEqual(
    new Set(['StrategyListScreen', 'ScoreHistoryScreen']),
  );
  expect(argsOf('setScreenTitle').at(0)).toEqual(['Perfect Store Strategies']);
  expect(argsOf('setScreenTitle').at(-1)).toEqual(['Score history']);

  tree.unmount();
  testHost.reset();
  changeBrowserPhone({ os: 'ios' });
  await open();
  expect(argsOf('setView')).not.toHaveLength(0);
  expect(argsOf('setScreenTitle')).toHaveLength(0);
});

it('works in a host without the monitoring agent', async () => {
  testHost.set('Instana', 'setView', new Error('no agent'));
  testHost.set('Instana', 'setMeta', new Error('no agent'));
  await open();
  expect(argsOf('setScreenTitle')).toEqual([['Perfect Store Strategies']]);
});

describe('a way out', () => {
  const leaving = () =>
    [...argsOf('closeScreen'), ...argsOf('leaveCurrentActivity'), ...argsOf('leaveCurrentScreen')]
      .length;

  it.each([
    ['android', 'leaveCurrentActivity'],
    ['ios', 'closeScreen'],
  ] as const)(
    '%s: back goes back, and from the first screen to the host',
    async (os, operation) => {
      changeBrowserPhone({ os });
      await open();
      await push(NavigationRoutes.PERFECT_STORE_SCORE_HISTORY);

      await act(() => pressHardwareBack());
      expect(navigationRef.getCurrentRoute()?.name).toBe('StrategyListScreen');
      expect(leaving()).toBe(0);

      expect(pressHardwareBack()).toBe(true);
      expect(argsOf(operation)).toHaveLength(1);
      expect(leaving()).toBe(1);
    },
  );

  it('a header that is pressed twice takes only its own screen away', async () => {
    changeBrowserPhone({ os: 'ios' });
    await open();
    await push(NavigationRoutes.PERFECT_STORE_SCORE_HISTORY);
    const back = screen.getAllByTestId('header-left-icon').at(-1)!;

    await act(() => {
      fireEvent.press(back);
      fireEvent.press(back);
    });
    expect(navigationRef.getCurrentRoute()?.name).toBe('StrategyListScreen');
    expect(leaving()).toBe(0);
  });

  it('the Perfect Store header tells analytics first, on the first screen too', async () => {
    changeBrowserPhone({ os: 'ios' });
    await open();

    fireEvent.press(screen.getByTestId('header-left-icon'));

    expect(argsOf('track')).toEqual([
      [
        'LP.BackButton.Press.Mobile',
        { action: 'Pressionou o botão de voltar no fluxo de Loja Perfeita', qorla: 'false' },
      ],
    ]);
    expect(testHost.calls.at(-1)).toMatchObject({ operation: 'closeScreen' });
  });

  const features = Object.values(NavigationRoutes).filter((route) =>
    /Navigator$|^About|^ProductLine/.test(route),
  );
  it.each(features)('an iPhone has it on %s', (route) => {
    changeBrowserPhone({ os: 'ios' });
    render(<App initialRoute={route} />);
    fireEvent.press(screen.getByTestId('header-left-icon'));
    expect(argsOf('closeScreen')).toHaveLength(1);
    // Before the host's answers arrive: only the way out matters here.
    screen.unmount();
  });
});

it('lets two open screens speak for themselves, and follows the one that is left', async () => {
  const first = await open(NavigationRoutes.AGREEMENTS_NAVIGATOR);
  const second = await open(NavigationRoutes.STORE_HUB_NAVIGATOR);
  expect(navigationRef.getCurrentRoute()?.name).toBe('StoreHubScreen');
  expect(argsOf('setScreenTitle').flat()).toEqual(['Commercial Agreements', 'Store Hub']);

  second.unmount();
  expect(navigationRef.getCurrentRoute()?.name).toBe('AgreementsScreen');
  first.unmount();
  expect(navigationRef.isReady()).toBe(false);
});

it('drops what was fetched for another user when it opens, and closes the sync channel', async () => {
  const countDisconnections = () =>
    argsOf('logDebug').filter(([line]) => String(line).includes('trying to disconnect')).length;
  testHost.set('AccessInfo', 'currentAccess', access);
  await open();
  queryClient.setQueryData(['score'], 80);
  testHost.calls.length = 0;

  await open();
  expect([queryClient.getQueryData(['score']), countDisconnections()]).toEqual([80, 0]);

  testHost.set('AccessInfo', 'currentAccess', { ...access, username: 'bruno' });
  await open();
  expect([queryClient.getQueryData(['score']), countDisconnections()]).toEqual([undefined, 1]);
});

it('tells the query cache whether the app is in the foreground', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  await open();
  const change = (state: AppStateStatus) =>
    listen.mock.calls.forEach(([event, handler]) => event === 'change' && handler(state));

  change('background');
  expect(focusManager.isFocused()).toBe(false);
  change('active');
  expect(focusManager.isFocused()).toBe(true);
});
