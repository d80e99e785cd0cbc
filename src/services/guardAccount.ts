import type { Account } from '@/services/isSameAccount';
import { keepShopsOfAccount } from '@/services/keepShopsOfAccount';
import { noticeAccount } from '@/services/noticeAccount';

let lastRun: Promise<void> = Promise.resolve();

/** Answers when nothing of a former user is left to show; fails when the local store doesn't open. */
export function guardAccount(account: Account): Promise<void> {
  noticeAccount(account);
  const run = lastRun.then(() => keepShopsOfAccount(account));
  lastRun = run.catch(() => undefined);
  return run;
}
