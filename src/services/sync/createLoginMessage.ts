import type { AccessRecord } from '@/services/host/contract';

/** With a token, the password isn't needed and isn't sent. */
export function createLoginMessage({ username, password, accessToken }: AccessRecord): string {
  const credentials = accessToken
    ? { username: null, password: null, accessToken }
    : { username, password, accessToken: null };
  return JSON.stringify({
    type: 'AUTH_ACTION',
    payload: { ...credentials, source: 'MirvoAppReactNative' },
  });
}
