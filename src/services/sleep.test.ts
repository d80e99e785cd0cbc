import { sleep } from '@/services/sleep';

test('counts in seconds', async () => {
  jest.useFakeTimers();
  const done = jest.fn();
  sleep(2).then(done);
  await jest.advanceTimersByTimeAsync(1999);
  expect(done).not.toHaveBeenCalled();
  await jest.advanceTimersByTimeAsync(1);
  expect(done).toHaveBeenCalled();
});
