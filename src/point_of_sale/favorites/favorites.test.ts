import { testHost } from '@demo/host/testHost';
import { act, renderHook } from '@testing-library/react-native';
import { getRealm } from '@/database/getRealm';
import type { Realm } from '@/database/Realm';
import { isStoreHubEnabled } from '@/point_of_sale/favorites/isStoreHubEnabled';
import { useFavoritePos } from '@/point_of_sale/favorites/useFavoritePos';
import { useFavoritePosIds } from '@/point_of_sale/favorites/useFavoritePosIds';
import { useUpdateStoreHubSignal } from '@/point_of_sale/favorites/useUpdateStoreHubSignal';

const NO_HOST = new Error('no host');

let realm: Realm;
const settle = () => act(async () => {});
const storedIds = () => realm.objects('FavoritePos').map(({ id }) => id);

beforeEach(async () => {
  realm = await getRealm();
  realm.write(() => {
    realm.deleteAll();
    realm.create('FavoritePos', { id: '15' });
    realm.create('FavoritePos', { id: '7' });
  });
});
afterEach(() => jest.restoreAllMocks());

test('the star follows the store and changes it', async () => {
  const { result, rerender } = renderHook(({ posId }: { posId: string }) => useFavoritePos(posId), {
    initialProps: { posId: '15' },
  });
  const ids = renderHook(useFavoritePosIds);
  await settle();
  expect([result.current.isFavorite, ids.result.current.favoritePosIds]).toEqual([true, [15, 7]]);

  rerender({ posId: '8' });
  await settle();
  expect(result.current.isFavorite).toBe(false);
  act(() => result.current.toggleFavorite());
  expect(result.current.isFavorite).toBe(true);
  await settle();
  expect(storedIds()).toEqual(['15', '7', '8']);
  act(() => result.current.toggleFavorite());
  await settle();
  expect([result.current.isFavorite, storedIds()]).toEqual([false, ['15', '7']]);

  act(() => ids.result.current.refetch());
  await settle();
  expect(ids.result.current.favoritePosIds).toEqual([15, 7]);
});

test('after a failed write the star shows what is stored', async () => {
  const { result } = renderHook(() => useFavoritePos('15'));
  // Pressed before the store has answered, the star adds a favourite that exists already.
  act(() => result.current.toggleFavorite());
  await settle();
  expect([result.current.isFavorite, storedIds()]).toEqual([true, ['15', '7']]);

  jest.spyOn(realm, 'write').mockImplementationOnce(() => {
    throw new Error('disk full');
  });
  act(() => result.current.toggleFavorite());
  expect(result.current.isFavorite).toBe(false);
  await settle();
  expect(result.current.isFavorite).toBe(true);
});

test.each<[string | Error, boolean | Error, boolean | undefined]>([
  [NO_HOST, true, undefined],
  ['true', true, true],
  ['true', NO_HOST, true],
  // The profile is read even when the flag is off, so its failure keeps the former answer.
  ['false', NO_HOST, true],
  ['true', false, false],
  ['false', true, false],
])('the Store Hub is there for flag and profile %#', async (flag, profile, isThere) => {
  testHost.set('FeatureToggle', 'getValue', flag);
  testHost.set('FeatureToggle', 'getAccesProfileConfigValue', profile);
  renderHook(useUpdateStoreHubSignal);
  await settle();
  expect(isStoreHubEnabled.get()).toBe(isThere);
});
