import type { AccessRecord } from '@/services/host/contract';
import { queryClient } from '@/services/queryClient';

type Account = Pick<AccessRecord, 'client' | 'username'>;

let lastSeen: Account | undefined;

/**
 * After a change of user nothing fetched for the former one may show, and the sync channel must log
 * in anew. The local store stays: it holds surveys that were not sent yet.
 */
export function guardAccount({ client, username }: Account, disconnectSync: () => void): void {
  const hasChanged =
    lastSeen !== undefined && (lastSeen.client !== client || lastSeen.username !== username);
  lastSeen = { client, username };
  if (!hasChanged) return;

  queryClient.resetQueries();
  disconnectSync();
}
