import { delay } from '@/platform/delay';
import { startPressTimer } from '@/services/startPressTimer';

test('the time in which the app was busy does not count', async () => {
  const onEnd = jest.fn();
  startPressTimer(400, onEnd);
  const end = performance.now() + 450;
  while (performance.now() < end);
  await delay(100);
  expect(onEnd).not.toHaveBeenCalled();
  await delay(400);
  expect(onEnd).toHaveBeenCalledTimes(1);
});
