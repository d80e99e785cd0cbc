import { getScreenState } from '@/ui/screenStates/getScreenState';
import { ScreenStates } from '@/ui/screenStates/ScreenStates';

test.each([
  ['success', 'idle', ['a'], ScreenStates.DATA],
  ['success', 'paused', ['a'], ScreenStates.DATA],
  ['success', 'fetching', [], ScreenStates.EMPTY],
  ['success', 'idle', null, ScreenStates.EMPTY],
  ['pending', 'paused', undefined, ScreenStates.ERROR],
  ['pending', 'idle', undefined, ScreenStates.LOADING],
  ['error', 'fetching', undefined, ScreenStates.LOADING],
  ['error', 'idle', undefined, ScreenStates.ERROR],
  ['error', 'idle', ['a'], ScreenStates.DATA],
  ['error', 'fetching', [], ScreenStates.EMPTY],
] as const)('%s and %s with %j', (status, fetchStatus, data, state) => {
  expect(getScreenState({ status, fetchStatus, data })).toEqual(
    state === ScreenStates.DATA ? { state, data } : { state },
  );
});
