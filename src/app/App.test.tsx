import { shops } from '@demo/data/shops';
import { testHost } from '@demo/host/testHost';
import { focusManager } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { App } from '@/app/App';
import * as home from '@/app/navigators/HomeNavigator';
import { i18n } from '@/i18n/i18n';
import * as store from '@/database/getRealm';
import { changeBrowserPhone } from '@/platform/browserPhone';
import { openKeyValueStore } from '@/platform/storage/keyValue';
import { pressHardwareBack } from '@/platform/hardwareBack';
import { getAccountName } from '@/services/isSameAccount';
import { NavigationRoutes, type NavigationRoute } from '@/services/navigation/NavigationRoutes';
import { navigationRef } from '@/services/navigation/navigationRef';
import { queryClient } from '@/services/queryClient';

// Only the shell is tried here; the features' screens ask servers that are not there.
jest.mock('@/ui/navigation/FeatureStack', () => {
  const { FeatureStack } = jest.requireActual('@/ui/navigation/FeatureStack');
  const Blank = () => null;
  return {
    FeatureStack: (props: { screens: object[] }) =>
      FeatureStack({
        ...props,
        screens: props.screens.map((each) => ({ ...each, getComponent: () => Blank })),
      }),
  };
});

const access = { client: 'acme.mirvo.example', username: 'ana' };

const argsOf = (operation: string) =>
  testHost.calls.filter((call) => call.operation === operation).map(({ args }) => args);

async function open(initialRoute: NavigationRoute = NavigationRoutes.PERFECT_STORE_STRATEGY_LIST) {
  const viewsBefore = argsOf('setView').length;
  const tree = render(<App initialRoute={initialRoute} />);
  await waitFor(() => expect(argsOf('setView').length).toBeGreaterThan(viewsBefore));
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

it('tells the title anew in another language', async () => {
  await open();
  await act(() => i18n.changeLanguage('de'));
  await waitFor(() =>
    expect(argsOf('setScreenTitle')).toEqual([
      ['Perfect Store Strategies'],
      ['Perfect-Store-Strategien'],
    ]),
  );
  await act(() => i18n.changeLanguage('en'));
});

it('works in a host without the monitoring agent', async () => {
  testHost.set('Instana', 'setView', new Error('no agent'));
  testHost.set('Instana', 'setMeta', new Error('no agent'));
  await open();
  expect(argsOf('setScreenTitle')).toEqual([['Perfect Store Strategies']]);
});

describe('a way out', () => {
  afterEach(() => jest.restoreAllMocks());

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

  it('a second press leaves nothing more, unless another screen has opened', async () => {
    for (const leavings of [1, 2]) {
      await open();
      pressHardwareBack();
      pressHardwareBack();
      expect(leaving()).toBe(leavings);
      screen.unmount();
    }
  });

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

  it.each([
    ['android', 'leaveCurrentActivity'],
    ['ios', 'closeScreen'],
  ] as const)('%s: a screen that can’t be drawn has one, too', async (os, operation) => {
    changeBrowserPhone({ os });
    jest.spyOn(console, 'error').mockImplementation();
    jest.spyOn(home, 'HomeNavigator').mockImplementation(() => {
      throw new Error('no such shop');
    });
    render(<App initialRoute={NavigationRoutes.STORE_HUB_NAVIGATOR} />);
    await screen.findByText('An unexpected error occurred');
    expect(argsOf('reportError')).toMatchObject([[{ message: 'no such shop', isFatal: false }]]);

    fireEvent.press(screen.getByText('Back'));
    expect(argsOf(operation)).toHaveLength(1);
    screen.unmount();

    testHost.set('CrashLyticsReporterModule', 'reportError', new Error('no crash reporting'));
    render(<App initialRoute={NavigationRoutes.STORE_HUB_NAVIGATOR} />);
    await screen.findByText('An unexpected error occurred');
    pressHardwareBack();
    expect(argsOf(operation)).toHaveLength(2);
  });

  const features = Object.values(NavigationRoutes).filter((route) =>
    /Navigator$|^About|^ProductLine/.test(route),
  );
  it.each(features)('an iPhone has it on %s', async (route) => {
    changeBrowserPhone({ os: 'ios' });
    render(<App initialRoute={route} />);
    fireEvent.press(await screen.findByTestId('header-left-icon'));
    expect(argsOf('closeScreen')).toHaveLength(1);
    // Only the way out matters here, so the screen closes before the host's answers arrive.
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

describe('a screen that the host has closed above another one', () => {
  let changeAppState: (state: AppStateStatus) => void;
  beforeEach(() => {
    jest.useFakeTimers();
    const listen = jest.spyOn(AppState, 'addEventListener').mockClear();
    changeAppState = (state) => listen.mock.calls.forEach(([, handler]) => handler(state));
  });
  afterEach(() => {
    screen.unmount();
    jest.restoreAllMocks();
    jest.useRealTimers();
  });
  const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));
  const leavings = () => argsOf('leaveCurrentActivity').length;
  const isOpen = () => !![screen.toJSON()].flat()[0]?.children;

  it.each([
    ['ends on Android once the lower one is in front', 'android', 4900, false],
    ['stays when the host has kept it', 'android', 5100, true],
    ['stays on an iPhone, which removes it at once', 'ios', 300, true],
  ] as const)('%s', async (_, os, delay, stays) => {
    changeBrowserPhone({ os });
    const lower = await open(NavigationRoutes.AGREEMENTS_NAVIGATOR);
    await open(NavigationRoutes.STORE_HUB_NAVIGATOR);
    pressHardwareBack();
    await wait(delay);
    changeAppState('active');
    await wait(400);
    expect(isOpen()).toBe(true);
    await wait(200);
    expect(isOpen()).toBe(stays);
    expect(navigationRef.getCurrentRoute()?.name).toBe(
      stays ? 'StoreHubScreen' : 'AgreementsScreen',
    );
    lower.unmount();
  });

  it('ignores the back button while it slides away; the next press closes the lower one', async () => {
    const lower = await open(NavigationRoutes.AGREEMENTS_NAVIGATOR);
    await open(NavigationRoutes.STORE_HUB_NAVIGATOR);
    pressHardwareBack();
    await wait(900);
    pressHardwareBack();
    changeAppState('active');
    for (let press = 0; press < 3; press++) {
      await wait(150);
      pressHardwareBack();
    }
    expect(leavings()).toBe(1);
    await wait(100);
    act(() => void pressHardwareBack());
    expect([leavings(), isOpen()]).toEqual([2, false]);
    lower.unmount();
  });

  it('is drawn again by a press, which only a screen that the host has kept can get', async () => {
    const lower = await open(NavigationRoutes.AGREEMENTS_NAVIGATOR);
    await open(NavigationRoutes.STORE_HUB_NAVIGATOR);
    pressHardwareBack();
    changeAppState('active');
    await wait(600);
    expect(isOpen()).toBe(false);
    fireEvent.press(screen.root);
    changeAppState('active');
    await wait(600);
    expect(isOpen()).toBe(true);
    expect(navigationRef.getCurrentRoute()?.name).toBe('StoreHubScreen');
    lower.unmount();
  });

  it('stays as long as it is the only one', async () => {
    await open(NavigationRoutes.STORE_HUB_NAVIGATOR);
    pressHardwareBack();
    changeAppState('active');
    await wait(1000);
    expect(isOpen()).toBe(true);
  });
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

it('keeps shops and favourites to their user, whose favourites come back with them', async () => {
  const realm = await store.getRealm();
  const stored = () => [
    realm.objects('POS_DETAILS').map(({ name }) => name),
    realm.objects('FavoritePos').map(({ id }) => id),
    realm.objects('SyncLastUpdate').length,
  ];
  const openAs = async (username: string, client = access.client) => {
    testHost.set('AccessInfo', 'currentAccess', { client, username });
    (await open()).unmount();
  };
  await openAs('ana');
  realm.write(() => {
    realm.create('POS_DETAILS', shops[0]);
    realm.create('FavoritePos', { id: '7' });
    const type = 'POINT_OF_SALE_SYNC';
    realm.create('SyncLastUpdate', { type, lastUpdate: new Date() });
  });
  await openAs('ana');
  expect(stored()).toEqual([['Mercado Azul'], ['7'], 1]);

  await openAs('bruno');
  expect(stored()).toEqual([[], [], 0]);
  realm.write(() => realm.create('FavoritePos', { id: '8' }));
  await openAs('ana');
  expect(stored()).toEqual([[], ['7'], 0]);
  await openAs('bruno');
  expect(stored()).toEqual([[], ['8'], 0]);

  // A phone can still hold the tenant in the letter case of the host's answer.
  const storage = openKeyValueStore();
  storage.set('pos.owner', '["Acme.mirvo.example","bruno"]');
  storage.set('pos.favorites.["Acme.mirvo.example","ana"]', '["9"]');
  realm.write(() => realm.create('POS_DETAILS', shops[0]));
  await openAs('bruno', 'ACME.mirvo.example');
  expect(stored()).toEqual([['Mercado Azul'], ['8'], 0]);
  await openAs('ana');
  expect(stored()).toEqual([[], ['7', '9'], 0]);

  // A phone that lost its power can leave damaged notes.
  storage.set('pos.owner', '["acme.mi');
  storage.set('pos.favorites.["ac', '["5"]');
  storage.set(`pos.favorites.${getAccountName({ ...access, username: 'ana' })}`, '["6');
  realm.write(() => realm.create('POS_DETAILS', shops[0]));
  await openAs('ana');
  expect(stored()).toEqual([[], [], 0]);
  realm.write(() => realm.create('POS_DETAILS', shops[0]));
  await openAs('ana');
  expect(stored()).toEqual([['Mercado Azul'], [], 0]);
});

it.each([
  ['the host says nothing about the user', () => new Promise(() => {})],
  [
    'the host takes 1.5 s and the store never opens',
    () => new Promise((resolve) => setTimeout(resolve, 1500, { ...access, username: 'carla' })),
  ],
])('opens after 2 s when %s, with an empty query cache', async (_, answer) => {
  jest.useFakeTimers();
  testHost.set('AccessInfo', 'currentAccess', answer());
  jest.spyOn(store, 'getRealm').mockReturnValue(new Promise(() => {}));
  queryClient.setQueryData(['score'], 80);
  const { unmount } = render(<App initialRoute={NavigationRoutes.STORE_HUB_NAVIGATOR} />);
  await act(() => jest.advanceTimersByTimeAsync(1900));
  expect(argsOf('setView')).toEqual([]);
  await act(() => jest.advanceTimersByTimeAsync(200));
  expect([argsOf('setView'), queryClient.getQueryData(['score'])]).toEqual([
    [['StoreHubScreen']],
    undefined,
  ]);
  unmount();
  jest.restoreAllMocks();
  jest.useRealTimers();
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
