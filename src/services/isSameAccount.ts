import type { AccessRecord } from '@/services/host/contract';

export type Account = Pick<AccessRecord, 'client' | 'username'>;

export const isSameAccount = (one: Account, other: Account): boolean =>
  one.client === other.client && one.username === other.username;
