import type { Account } from '@/services/isSameAccount';
import { keepShopsOfAccount } from '@/services/keepShopsOfAccount';
import { noticeAccount } from '@/services/noticeAccount';

let lastRun: Promise<void> = Promise.resolve();

/** Resolves once nothing of a former user can show. Fails if the local store doesn't open. */
export function guardAccount(account: Account): Promise<void> {
  noticeAccount(account);
  const run = lastRun.then(() => keepShopsOfAccount(account));
  lastRun = run.catch(() => undefined);
  return run;
}
