import { testHost } from '@demo/host/testHost';
import { z } from 'zod';
import { listOf } from '@/services/rest/listOf';

const shops = listOf(z.object({ id: z.number(), scores: listOf(z.number()) }));

test.each<[sent: unknown, read: unknown, audited: string[]]>([
  [null, [], []],
  [
    [{ id: 1, scores: [5, '7', 9] }, null, { scores: [] }, { id: '2' }, { id: 3, scores: ['7'] }],
    [{ id: 1, scores: [5, 9] }],
    ["[RN] can't read 6 entries of a list; Invalid input: expected number, received string"],
  ],
  [[{ id: '1' }, null], undefined, [expect.stringContaining('2 entries')]],
  [{ id: 1 }, undefined, []],
])('of %j it reads %j', async (sent, read, audited) => {
  expect(shops.safeParse(sent).data).toEqual(read);
  await Promise.resolve();
  expect(testHost.calls.map(({ args: [line] }) => line)).toEqual(audited);
});
