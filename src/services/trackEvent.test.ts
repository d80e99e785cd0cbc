import { testHost } from '@demo/host/testHost';
import { trackEvent } from '@/services/trackEvent';

test('hands the event to the host unchanged', () => {
  trackEvent('Pos.Open', { posId: '7' });
  expect(testHost.calls).toEqual([
    { module: 'Analytics', operation: 'track', args: ['Pos.Open', { posId: '7' }] },
  ]);
});

test('logs a failure and goes on, even when the host log fails too', () => {
  const message = '[trackEvent] - [ERROR] - Error: no analytics';
  const consoleError = jest.spyOn(console, 'error').mockImplementation();
  testHost.set('Analytics', 'track', new Error('no analytics'));
  testHost.set('Logger', 'logErrorMessage', new Error('no log'));

  trackEvent('Pos.Open', {});

  expect(consoleError).toHaveBeenCalledWith(message);
  expect(testHost.calls.at(-1)).toEqual({
    module: 'Logger',
    operation: 'logErrorMessage',
    args: [message, 'AnalyticsModule'],
  });
});
