import { testHost } from '@demo/host/testHost';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { useAccessInfo } from '@/services/useAccessInfo';

it('goes on loading after a failure, until a later refresh brings the record', async () => {
  testHost.set('AccessInfo', 'currentAccess', new Error('offline'));
  const { result } = renderHook(useAccessInfo);
  await waitFor(() =>
    expect(testHost.calls.at(-1)).toMatchObject({ operation: 'logDebug', module: 'Logger' }),
  );
  expect(result.current).toEqual({ loading: true, refresh: expect.any(Function) });

  testHost.set('AccessInfo', 'currentAccess', { username: 'ana' });
  await act(() => result.current.refresh());
  expect(result.current).toMatchObject({ accessInfo: { username: 'ana' }, loading: false });
});
