import { surveyItem } from '@demo/data/surveyItem';
import { act, render } from '@testing-library/react-native';
import { AppRegistry, UIManager, type ComponentProvider } from 'react-native';
import { getRealm } from '@/database/getRealm';
import { settings } from '@/platform/settings';
import { navigationRef } from '@/services/navigation/navigationRef';

const rootComponents = new Map<string, ComponentProvider>();
const mainName = settings.mainApplicationName;

// The start-up leaves timers behind that would keep the tests waiting.
jest.useFakeTimers();

beforeAll(() => {
  jest.spyOn(AppRegistry, 'registerComponent').mockImplementation((name, provider) => {
    rootComponents.set(name, provider);
    return name;
  });
  // The entry asks whether the host's app holds the native screens.
  const native = jest.spyOn(UIManager, 'getViewManagerConfig').mockReturnValue({ Commands: {} });
  const log = jest.spyOn(console, 'log').mockReturnValue();
  jest.requireActual('@/app/entry');
  expect(log.mock.calls).toEqual([['Registering HeadlessTask']]);
  log.mockRestore();
  native.mockRestore();
});
// The store is opened first, so that it answers within the act() that draws a screen.
beforeAll(() => getRealm());

it('registers what the host can open, and nothing else', () => {
  // In development, expo registers "main" itself.
  expect([...rootComponents.keys()].filter((name) => name !== 'main')).toEqual([
    mainName,
    'About',
    'StoreHub',
    'PerfectStoreWidget',
    'PointOfSaleHomeScreen',
    'PosListingScreen',
    'StrategyListScreen',
    'StrategyDetailScreen',
    'AgreementsScreen',
    'ImageRecognitionHomeScreen',
    'ImageRecognitionMyPerformanceScreen',
    'AgreementTaskGroupsScreen',
    'SmartTaskGroupsScreen',
    'ProductsScreen',
    'ProductLineRegisterScreen',
  ]);
});

const date = '2024-03-05T00:00:00.000Z';
const configs = '{"apiKey":"key","appSync":"api"}';

it.each([
  [mainName, {}, 'StrategyListScreen', undefined],
  ['About', { posId: 7 }, 'AboutScreen', undefined],
  ['StoreHub', {}, 'StoreHubScreen', undefined],
  [
    'PointOfSaleHomeScreen',
    { posId: 7, itineraryDateISO8601: date, other: 1 },
    'PointOfSaleHomeScreen',
    { posId: 7, itineraryDateISO8601: date },
  ],
  ['PosListingScreen', {}, 'PointOfSaleListingHomeScreen', undefined],
  ['StrategyListScreen', { posId: 7 }, 'StrategyListScreen', { posId: 7 }],
  [
    'StrategyDetailScreen',
    { posId: 7, employeeId: 34, strategyId: 9, other: 1 },
    'StrategyDetailScreen',
    { posId: 7, employeeId: 34, strategyId: 9 },
  ],
  ['AgreementsScreen', {}, 'AgreementsScreen', undefined],
  [
    'ImageRecognitionHomeScreen',
    { ...surveyItem, configs },
    'ImageRecognitionSplashScreen',
    {
      ...surveyItem,
      configs,
      configsParsed: { apiKey: 'key', appSync: 'api' },
      hostIds: { id_field: 21, groupId: 1 },
    },
  ],
  ['ImageRecognitionMyPerformanceScreen', {}, 'ImageRecognitionMyPerformanceScreen', undefined],
  [
    'AgreementTaskGroupsScreen',
    { surveyCategoryId: 3 },
    'AgreementTaskGroupsScreen',
    { surveyCategoryId: 3 },
  ],
  [
    'SmartTaskGroupsScreen',
    { surveyCategoryId: 3, items: [1, 2] },
    'SmartTasksScreen',
    { surveyCategoryId: 3, items: [1, 2] },
  ],
  ['ProductsScreen', {}, 'SelloutProductsTableScreen', undefined],
  ['ProductLineRegisterScreen', {}, 'ProductLineRegisterScreen', undefined],
])('%s given %j opens %s', async (name, properties, route, params) => {
  const Component = rootComponents.get(name)!();
  render(<Component {...properties} />);
  await act(async () => {});

  expect(navigationRef.getCurrentRoute()).toMatchObject({ name: route });
  expect(navigationRef.getCurrentRoute()?.params).toEqual(params);
});
