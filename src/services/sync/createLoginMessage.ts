import type { AccessRecord } from '@/services/host/contract';

/** A token makes the password needless, so only one of them travels. */
export function createLoginMessage({ username, password, accessToken }: AccessRecord): string {
  const credentials = accessToken
    ? { username: null, password: null, accessToken }
    : { username, password, accessToken: null };
  return JSON.stringify({
    type: 'AUTH_ACTION',
    payload: { ...credentials, source: 'MirvoAppReactNative' },
  });
}
