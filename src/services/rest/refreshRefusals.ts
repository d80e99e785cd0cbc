/** How the authentication gateway explains a refusal. */
export interface RefreshErrorBody {
  error?: string;
  error_description?: string;
}

export const EAuthErrorCodes = {
  INVALID_REFRESH_TOKEN: 'invalid_refresh_token',
} as const;

export type EAuthErrorCodes = (typeof EAuthErrorCodes)[keyof typeof EAuthErrorCodes];

/** The refresh token is no longer valid: the user has to log in again. */
export class RefreshTokenException extends Error {
  override readonly name = 'RefreshTokenException';

  constructor(readonly refreshTokenError: RefreshErrorBody) {
    super(
      `Refresh token error: ${refreshTokenError.error} - ${refreshTokenError.error_description}`,
    );
  }
}

/** The authentication gateway refused the refresh for another reason than the refresh token. */
export class InvalidRequestException extends Error {
  override readonly name = 'InvalidRequestException';

  constructor(readonly invalidRequestError: RefreshErrorBody) {
    super(
      `Invalid Request error: ${invalidRequestError.error} - ${invalidRequestError.error_description}`,
    );
  }
}
