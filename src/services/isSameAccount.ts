import type { AccessRecord } from '@/services/host/contract';

export type Account = Pick<AccessRecord, 'client' | 'username'>;

/** One name for each account: a host name is the same in upper and lower case. */
export const getAccountName = ({ client, username }: Account): string =>
  JSON.stringify([client?.toLowerCase(), username]);

export const isSameAccount = (one: Account, other: Account): boolean =>
  getAccountName(one) === getAccountName(other);
