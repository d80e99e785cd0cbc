import type { AccessRecord } from '@/services/host/contract';

type Credentials = Pick<AccessRecord, 'accessToken' | 'username' | 'password'>;

export function getAuthorizationHeader({ accessToken, username, password }: Credentials): string {
  if (accessToken) return `Bearer ${accessToken}`;
  const bytes = new TextEncoder().encode(`${username}:${password}`);
  return `Basic ${btoa(String.fromCharCode(...bytes))}`;
}
