import { renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { useNativeFocusEffect } from '@/services/useNativeFocusEffect';

it('runs the latest callback once for each return to the foreground', () => {
  const handlers = new Set<(state: AppStateStatus) => void>();
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, handler) => {
    handlers.add(handler);
    return { remove: () => handlers.delete(handler) } as never;
  });
  const change = (state: AppStateStatus) => handlers.forEach((handler) => handler(state));
  const [first, second] = [jest.fn(), jest.fn()];

  const hook = renderHook(useNativeFocusEffect, { initialProps: first });
  change('background');
  change('active');
  hook.rerender(second);
  change('active');
  hook.unmount();
  change('active');

  expect(first).toHaveBeenCalledTimes(1);
  expect(second).toHaveBeenCalledTimes(1);
});
