import { testHost } from '@demo/host/testHost';
import { act, renderHook } from '@testing-library/react-native';
import { AppState, type AppStateStatus } from 'react-native';
import { changeBrowserPhone } from '@/platform/browserPhone';
import type { CheckInStatus } from '@/point_of_sale/home/checkIn/CheckInStatus';
import { getCheckInStatusAndroidUseCase } from '@/point_of_sale/home/checkIn/getCheckInStatusAndroidUseCase';
import { getCheckInStatusIosUseCase } from '@/point_of_sale/home/checkIn/getCheckInStatusIosUseCase';
import { useCheckIn } from '@/point_of_sale/home/checkIn/useCheckIn';
import { useCheckInPos } from '@/point_of_sale/home/state/useCheckInPos';
import type { CheckInModule } from '@/services/host/contract';
import { leaveToHost } from '@/services/navigation/leaveToHost';

const TODAY = '2024-03-05T15:00:00Z';
const request = { posId: 7, itineraryDateISO8601: TODAY, showJustifyAbsence: true };

const rights = (status: CheckInStatus) =>
  'enableCheckIn' in status
    ? [status.enableCheckIn, status.enableJustifyAbsence, status.showJustifyAbsence]
    : [];
const countCalls = (name: string) =>
  testHost.calls.filter(({ operation }) => operation === name).length;

beforeEach(() => testHost.set('CheckInModule', 'getRealDateISO8601', TODAY));

test.each([
  ['OFF_ITINERARY', 'offItinerary', []],
  ['JUSTIFIED_ABSCENCE', 'justifiedAbsence', [false, false, false]],
  ['REMOVED_FROM_ITINERARY', 'removedFromItinerary', [false, false, false]],
  ['ITINERARY_FOR_DIFFERENTE_DATE', 'anotherDay', [false, false, true]],
  ['ALLOWED', 'allowed', [true, true, true]],
  ['CURRENT_CHECK_IN', 'currentPos', []],
  ['SHOULD_DO_AUTOMATIC_CHECK_OUT', 'anotherPosAutomaticCheckOutEnabled', [false, false, false]],
  [
    'OPENED_CHECK_IN_DIFFERENT_CURRENT_AUTO_CHECK_OUT_DISABLED',
    'anotherPosAutomaticCheckOutDisabled',
    [true, true, true],
  ],
  ['OPENED_CHECK_IN_DIFFERENT_CURRENT', 'anotherPos', [true, true, true]],
  ['SOMETHING_NEW', 'loading', []],
  [undefined, 'loading', []],
])('Android: %s is %s', async (state, kind, expected) => {
  testHost.set('CheckInModule', 'getItineraryState', state);
  const status = await getCheckInStatusAndroidUseCase(request);
  expect([status.kind, rights(status)]).toEqual([kind, expected]);
});

test('Android: only the absence of a past day can be justified', async () => {
  testHost.set('CheckInModule', 'getItineraryState', 'ITINERARY_FOR_DIFFERENTE_DATE');
  const yesterday = { ...request, itineraryDateISO8601: '2024-03-04T15:00:00Z' };
  expect(rights(await getCheckInStatusAndroidUseCase(yesterday))).toEqual([false, true, true]);
});

test.each([
  ['2024-03-04', true, null, 'offItinerary'],
  [TODAY, false, null, 'offItinerary'],
  [TODAY, true, null, 'allowed'],
  [TODAY, true, { id: '7' }, 'currentPos'],
  [TODAY, true, { id: 8 }, 'anotherPos'],
  ['2024-03-04', false, { id: 7 }, 'currentPos'],
])('iOS: on %s, on the itinerary %s, checked in at %j: %s', async (day, isPlanned, pos, kind) => {
  testHost.set('POSDetailsModule', 'isPosOnItineraryToday', isPlanned);
  testHost.set('CheckInModule', 'getCheckInPos', pos);
  const status = await getCheckInStatusIosUseCase({ ...request, itineraryDateISO8601: day });
  expect(status.kind).toBe(kind);
});

const listeners = new Set<(state: AppStateStatus) => void>();
const returnToApp = () => listeners.forEach((listener) => listener('active'));
beforeEach(() => {
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_event, listener) => {
    listeners.add(listener);
    return { remove: () => listeners.delete(listener) } as never;
  });
});

/** Holds back the host's answer to this question until the returned function gives it. */
function holdAnswer(operation: keyof CheckInModule) {
  let answer: (value: unknown) => void;
  testHost.set('CheckInModule', operation, new Promise((resolve) => (answer = resolve)));
  return (value: unknown) => act(async () => answer(value));
}

describe('the check-in of an open shop', () => {
  beforeEach(() => changeBrowserPhone({ os: 'android' }));

  const open = async () => {
    const hook = renderHook(({ posId }: { posId: number }) => useCheckIn(posId, TODAY), {
      initialProps: { posId: 7 },
    });
    await act(async () => {});
    return hook;
  };
  const change = () => act(async () => testHost.emit('checkInChanged'));

  test('follows the host; an old answer never replaces a newer one', async () => {
    testHost.set('FeatureToggle', 'getAccesProfileConfigValue', false);
    const answerFirst = holdAnswer('getItineraryState');
    const { result } = await open();
    const answerSecond = holdAnswer('getItineraryState');
    await change();
    expect(result.current).toMatchObject({ checkInStatus: { kind: 'loading' }, isLoading: true });

    await answerSecond('CURRENT_CHECK_IN');
    await answerFirst('ALLOWED');
    expect(result.current).toMatchObject({
      checkInStatus: { kind: 'currentPos' },
      isLoading: false,
    });
  });

  test('an answer about the shop before is dropped', async () => {
    testHost.set('FeatureToggle', 'getAccesProfileConfigValue', false);
    const answerFirst = holdAnswer('getItineraryState');
    const { result, rerender } = await open();
    const answerSecond = holdAnswer('getItineraryState');
    rerender({ posId: 8 });
    await answerFirst('CURRENT_CHECK_IN');
    expect(result.current.checkInStatus.kind).toBe('loading');
    await answerSecond('ALLOWED');
    expect(result.current.checkInStatus.kind).toBe('allowed');
  });

  test('a host that fails is asked again until it answers, and then no more', async () => {
    jest.useFakeTimers();
    testHost.set('CheckInModule', 'getItineraryState', new Error('not ready'));
    const { result } = await open();
    await act(() => jest.advanceTimersByTimeAsync(5000));
    expect(result.current.checkInStatus.kind).toBe('loading');

    testHost.set('CheckInModule', 'getItineraryState', 'ALLOWED');
    await act(() => jest.advanceTimersByTimeAsync(5000));
    expect(result.current.checkInStatus.kind).toBe('allowed');
    const calls = countCalls('getItineraryState');
    await act(() => jest.advanceTimersByTimeAsync(60_000));
    expect(countCalls('getItineraryState')).toBe(calls);

    const answerFromBefore = holdAnswer('getItineraryState');
    await change();
    testHost.set('CheckInModule', 'getItineraryState', new Error('busy with the check-in'));
    await change();
    await answerFromBefore('ALLOWED');
    expect(result.current.checkInStatus.kind).toBe('allowed');
    testHost.set('CheckInModule', 'getItineraryState', 'CURRENT_CHECK_IN');
    await act(() => jest.advanceTimersByTimeAsync(5000));
    expect(result.current.checkInStatus.kind).toBe('currentPos');
    jest.useRealTimers();
  });

  test('a failing host leaves the status, and is asked for each automatic check-out', async () => {
    testHost.set('FeatureToggle', 'getAccesProfileConfigValue', false);
    testHost.set('CheckInModule', 'getItineraryState', 'SHOULD_DO_AUTOMATIC_CHECK_OUT');
    testHost.set('CheckInModule', 'automaticCheckout', new Error('still open'));
    const { result, unmount } = await open();
    await change();
    expect(countCalls('automaticCheckout')).toBe(2);

    testHost.set('CheckInModule', 'getItineraryState', new Error('no answer'));
    await change();
    expect(result.current.checkInStatus.kind).toBe('anotherPosAutomaticCheckOutEnabled');
    expect(result.current.isLoading).toBe(false);

    unmount();
    const calls = testHost.calls.length;
    await change();
    expect(testHost.calls).toHaveLength(calls);
  });

  test.each(['its answer', 'its event', 'the return to the app', '30 s'])(
    'a press on a button that is out of date only asks for the new status: after %s',
    async (end) => {
      jest.useFakeTimers();
      testHost.set('FeatureToggle', 'getAccesProfileConfigValue', false);
      let page = await open();
      let answer = () => {};
      const call = jest.fn(() => new Promise<void>((resolve) => (answer = resolve)));
      const press = () => act(async () => page.result.current.callHost(call));
      await press();
      await act(() => jest.advanceTimersByTimeAsync(29_000));
      // The impatient user opens the shop anew.
      page.unmount();
      page = await open();
      await press();
      expect(call).toHaveBeenCalledTimes(1);

      testHost.set('CheckInModule', 'getItineraryState', new Error('busy with the check-in'));
      await act(async () => {
        if (end === 'its answer') answer();
        if (end === 'its event') testHost.emit('checkInChanged');
        if (end === 'the return to the app') returnToApp();
        if (end === '30 s') await jest.advanceTimersByTimeAsync(1000);
      });
      expect(page.result.current.checkInStatus.kind).toBe('allowed');
      testHost.set('CheckInModule', 'getItineraryState', 'CURRENT_CHECK_IN');
      await press();
      expect(call).toHaveBeenCalledTimes(1);
      expect(page.result.current.checkInStatus.kind).toBe('currentPos');

      await press();
      expect(call).toHaveBeenCalledTimes(2);
      await act(async () => answer());
      jest.useRealTimers();
    },
  );

  test("iPhone: answering the phone's own question doesn't end the check-in", async () => {
    changeBrowserPhone({ os: 'ios' });
    testHost.set('FeatureToggle', 'getAccesProfileConfigValue', false);
    const page = await open();
    let answer = () => {};
    const call = jest.fn(() => new Promise<void>((resolve) => (answer = resolve)));
    const press = () => act(async () => page.result.current.callHost(call));
    await press();
    await act(async () => returnToApp());
    await press();
    expect(call).toHaveBeenCalledTimes(1);
    await act(async () => answer());
    await press();
    expect(call).toHaveBeenCalledTimes(2);
    await act(async () => answer());
  });

  test.each([
    ['a further press', true],
    ['another status', false],
    ['another button', false],
    ['a new check-in', false],
    ['the way back', false],
    ['the end of the screen', false],
  ])(
    'a press right after a return asks for the status; after %s the host is called: %s',
    async (meanwhile, isCalled) => {
      testHost.set('FeatureToggle', 'getAccesProfileConfigValue', false);
      let page = await open();
      let endCall = () => {};
      const call = jest.fn(() => new Promise<void>((resolve) => (endCall = resolve)));
      const press = () => act(async () => page.result.current.callHost(call));
      const answerReturn = holdAnswer('getItineraryState');
      await act(async () => returnToApp());
      const answerPress = holdAnswer('getItineraryState');
      await press();
      expect(call).not.toHaveBeenCalled();

      testHost.set('CheckInModule', 'getItineraryState', 'ALLOWED');
      if (meanwhile === 'a further press') await press();
      if (meanwhile === 'another button') await answerReturn('CURRENT_CHECK_IN');
      if (meanwhile === 'a new check-in') await change();
      if (meanwhile === 'the way back') act(leaveToHost);
      if (meanwhile === 'the end of the screen') {
        page.unmount();
        page = await open();
      }
      await answerPress(meanwhile === 'another status' ? 'CURRENT_CHECK_IN' : 'ALLOWED');
      expect(call).toHaveBeenCalledTimes(isCalled ? 1 : 0);

      // The host is still at work on the first call, although the user opens the shop anew.
      page.unmount();
      page = await open();
      await press();
      expect(call).toHaveBeenCalledTimes(1);
      await act(async () => endCall());
      // The time limit of an open question would keep the tests from ending.
      await answerReturn('ALLOWED');
    },
  );
});

test('where the user is checked in: not yet known, nowhere, or a shop', async () => {
  const answerFirst = holdAnswer('getCheckInPos');
  const { result } = renderHook(() => useCheckInPos());
  expect(result.current).toBeUndefined();
  await answerFirst(null);
  expect(result.current).toBeNull();

  const answerSecond = holdAnswer('getCheckInPos');
  act(returnToApp);
  expect(result.current).toBeNull();
  await answerSecond({ id: 8, name: 'Empório da Praça' });
  expect(result.current).toEqual({ id: 8, name: 'Empório da Praça' });
});

test('a host that fails once is asked again where the user is checked in', async () => {
  jest.useFakeTimers();
  testHost.set('CheckInModule', 'getCheckInPos', new Error('no answer'));
  const { result } = renderHook(() => useCheckInPos());
  const wait = () => act(() => jest.advanceTimersByTimeAsync(3000));
  await act(async () => {});
  expect(result.current).toBeNull();

  testHost.set('CheckInModule', 'getCheckInPos', { id: 8 });
  await wait();
  await wait();
  expect(result.current).toEqual({ id: 8 });
  expect(countCalls('getCheckInPos')).toBe(2);
  jest.useRealTimers();
});
