import { act, renderHook } from '@testing-library/react-native';

import { getRealm } from '@/database/getRealm';
import { RealmProvider } from '@/database/RealmProvider';
import { useObject } from '@/database/useObject';

it('follows one record below the provider', async () => {
  const realm = await getRealm();
  const { result } = renderHook(() => useObject('FavoritePos', '7'), { wrapper: RealmProvider });
  expect(result.current).toBeNull();
  await act(async () => realm.write(() => realm.create('FavoritePos', { id: '7' })));
  expect(result.current).toEqual({ id: '7' });
  await act(async () => void realm.write(() => realm.delete('FavoritePos', '7')));
  expect(result.current).toBeNull();
});
