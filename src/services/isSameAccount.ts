import type { AccessRecord } from '@/services/host/contract';

export type Account = Pick<AccessRecord, 'client' | 'username'>;

/** The account's one name: `client` is a host name, which may be written in upper or lower case. */
export const getAccountName = ({ client, username }: Account): string =>
  JSON.stringify([client?.toLowerCase(), username]);

export const isSameAccount = (one: Account, other: Account): boolean =>
  getAccountName(one) === getAccountName(other);
