import type { RefreshErrorBody } from '@/services/rest/RefreshErrorBody';

/** The refresh token is no longer valid: the user has to log in again. */
export class RefreshTokenException extends Error {
  override readonly name = 'RefreshTokenException';

  constructor(readonly refreshTokenError: RefreshErrorBody) {
    super(
      `Refresh token error: ${refreshTokenError.error} - ${refreshTokenError.error_description}`,
    );
  }
}
