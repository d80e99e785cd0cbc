import { testNetwork } from '@demo/services/testNetwork';
import { changeBrowserPhone } from '@/platform/browserPhone';
import {
  getPosScores,
  getPOSRanking,
  getRegionals,
  getScoreRangesReport,
  getSelectableStrategies,
  getStrategy,
} from '@/point_of_sale/storeHub/api/storeHubApi';

const MANAGER = '/v3/internal/store-hub/perfect-store/projects/7/employees/42';

beforeEach(() =>
  changeBrowserPhone({ locales: [{ languageCode: 'pt', languageTag: 'pt-BR' }], country: 'BR' }),
);

test.each<[string, unknown, () => Promise<unknown>]>([
  [
    '/strategies?locale=pt-BR&hide_on_mobile=false&regionId=3&regionId=9&employeeSuperiorId=42',
    [],
    () => getSelectableStrategies(7, 42, [3, 9], true),
  ],
  ['/strategies?locale=pt-BR&hide_on_mobile=false', [], () => getSelectableStrategies(7, 42)],
  [
    '/strategies/a%2F9?locale=pt-BR&regionId=3&baseDate=2024-03-01T00:00:00%2B02:00&employeeSuperiorId=42',
    { id: 9 },
    () => getStrategy(7, 42, 'a/9', [3], '2024-03-01T00:00:00+02:00', true),
  ],
  ['/strategies/9/score-ranges?locale=pt-BR', {}, () => getScoreRangesReport(7, 42, 9, [], '')],
  ['/strategies/9/pos-ranking?locale=pt-BR', {}, () => getPOSRanking(7, 42, 9, [])],
  [
    '/strategies/9/pos-score?locale=pt-BR&posId=15&posId=7&regionId=3&baseDate=2024-03-01',
    [],
    () => getPosScores(7, 42, 9, [15, 7], [3], '2024-03-01'),
  ],
  ['/strategies/9/pos-score?locale=pt-BR', [], () => getPosScores(7, 42, 9)],
  ['/regions', [], () => getRegionals(7, 42)],
])('asks for %s', async (address, body, ask) => {
  testNetwork.answer('GET', MANAGER, { body });
  await ask();
  expect(testNetwork.requests[0].url.split('/api')[1]).toBe(MANAGER + address);
});

test('an answer may lack fields; without current data is not the same as unknown', async () => {
  testNetwork.answer('GET', MANAGER, { body: [{ id: 1, lastUpdated: null }, { id: 2 }] });
  const [without, unknown] = await getSelectableStrategies(7, 42);
  expect(without).toMatchObject({ lastUpdated: null, name: '', periods: [] });
  expect(unknown.lastUpdated).toBeUndefined();

  testNetwork.answer('GET', MANAGER, { body: { totalPos: 3, warningRange: null } });
  const { totalPos, warningRange } = await getScoreRangesReport(7, 42, 1, []);
  expect([totalPos, warningRange.standing.end]).toEqual([3, 0]);
});
