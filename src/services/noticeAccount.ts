import { type Account, isSameAccount } from '@/services/isSameAccount';
import { queryClient } from '@/services/queryClient';
import { disconnect } from '@/services/sync/disconnect';

let lastSeen: Account | undefined;

/** After a change of user, drops the former user's fetched data and closes the sync channel. */
export function noticeAccount({ client, username }: Account): void {
  const account = { client, username };
  const hasChanged = lastSeen !== undefined && !isSameAccount(lastSeen, account);
  lastSeen = account;
  if (!hasChanged) return;

  void queryClient.resetQueries();
  void disconnect();
}
