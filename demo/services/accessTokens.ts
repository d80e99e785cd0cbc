import type { IncomingMessage } from 'node:http';

const REFRESH_TOKEN = 'refresh-token-1';
const valid = new Set<string>();

/**
 * The token that the stand-in host starts with has always run out: so the module's first request
 * shows the refresh each time.
 */
export const accessTokens = {
  /** Nothing for a refresh token that was never given out. */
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
