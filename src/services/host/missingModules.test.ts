import { testHost } from '@demo/host/testHost';

/** Loads a host module's wrapper anew, in a host without that module. */
function loadWithout<Exports extends object>(
  module: Parameters<typeof testHost.remove>[0],
  path: string,
) {
  testHost.remove(module);
  return jest.requireActual<Exports>(path);
}

test('without check-in nobody is checked in and the device tells the time', async () => {
  jest.useFakeTimers({ now: new Date('2024-03-05T12:30:15.250Z') });
  const { CheckIn } = loadWithout<typeof import('@/services/host/CheckIn')>(
    'CheckInModule',
    '@/services/host/CheckIn',
  );
  expect(await CheckIn.getRealDateISO8601()).toBe('2024-03-05T12:30:15.250Z');
  expect(await CheckIn.getCheckInPos()).toBeUndefined();
  expect(await CheckIn.getItineraryPdvIds()).toEqual({ itinerary: [] });
  for (const operation of ['checkIn', 'checkOut', 'automaticCheckout', 'startOneClick']) {
    expect(CheckIn).not.toHaveProperty(operation);
  }
});

test('without point-of-sale data the demo shop answers', async () => {
  const { PosDetails } = loadWithout<typeof import('@/services/host/PosDetails')>(
    'POSDetailsModule',
    '@/services/host/PosDetails',
  );
  expect(await PosDetails.isPosOnItineraryToday(7)).toBe(true);
  expect(await PosDetails.getVisitInfo?.(7, '2024-03-05')).toMatchObject({
    label: 'Segmento',
    scheduled: 8,
  });
});

test('a missing host module fails when it is called, not when it is loaded', () => {
  const { Logger, Survey } = loadWithout<typeof import('@/services/host/hostModules')>(
    'Survey',
    '@/services/host/hostModules',
  );
  expect(() => Survey.filterPendingSurveys([1])).toThrow();
  expect(() => Logger.logDebug('still there')).not.toThrow();
});

test('the host hears a double tap once, but every title, and lacks what it lacks', () => {
  jest.useFakeTimers();
  const { NativeNavigation } = jest.requireActual<typeof import('@/services/host/hostModules')>(
    '@/services/host/hostModules',
  );
  const requests = () => testHost.calls.map(({ operation, args }) => [operation, ...args]);
  for (const [wait, posId] of [
    [0, 7],
    [499, 7],
    [1, 7],
    [100, 8],
    [100, 7],
  ]) {
    jest.advanceTimersByTime(wait);
    NativeNavigation.setScreenTitle('Scores');
    NativeNavigation.navigateToStrategyList(posId);
  }
  expect(requests().filter(([operation]) => operation === 'setScreenTitle')).toHaveLength(5);
  expect(requests().filter(([operation]) => operation !== 'setScreenTitle')).toEqual(
    [7, 7, 8, 7].map((posId) => ['navigateToStrategyList', posId]),
  );
  expect(Reflect.get(NativeNavigation, 'navigateToMars')).toBeUndefined();
  jest.useRealTimers();
});
