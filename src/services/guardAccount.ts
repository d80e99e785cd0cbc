import { type Account, isSameAccount } from '@/services/isSameAccount';
import { queryClient } from '@/services/queryClient';

let lastSeen: Account | undefined;

/**
 * After a change of user nothing fetched for the former one may show, and the sync channel must log
 * in anew. The local store stays: it holds surveys that were not sent yet.
 */
export function guardAccount({ client, username }: Account, disconnectSync: () => void): void {
  const account = { client, username };
  const hasChanged = lastSeen !== undefined && !isSameAccount(lastSeen, account);
  lastSeen = account;
  if (!hasChanged) return;

  queryClient.resetQueries();
  disconnectSync();
}
