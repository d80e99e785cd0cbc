import type { IncomingMessage } from 'node:http';

const REFRESH_TOKEN = 'refresh-token-1';
const valid = new Set<string>();

/**
 * The token that the stand-in host starts with has already expired, so that every start also tries
 * the refresh.
 */
export const accessTokens = {
  /** A new access token, or undefined for an unknown refresh token. */
  renew(refreshToken: unknown): string | undefined {
    if (refreshToken !== REFRESH_TOKEN) return undefined;
    const token = `access-token-${valid.size + 2}`;
    valid.add(token);
    return token;
  },

  accepts({ headers }: IncomingMessage): boolean {
    return valid.has(headers.authorization?.replace(/^Bearer /, '') ?? '');
  },
};
